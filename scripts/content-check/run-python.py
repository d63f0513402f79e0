"""Runs the programs that come in as JSON and answers each with a line of JSON.

A program has an "id", its "code" and a "mode": `run` executes it, `values` does the same and then
evaluates its "spans", and `parse` only reads it, whole or as a part of a block.
"""

import ast
import datetime
import io
import json
import os
import random
import re
import sys
import tempfile
import time
import tokenize

NAME = "<snippet>"
SECONDS = 1
# Everything runs twice, with other random numbers and on another day: what a course promises must
# hold both times.
ROUND = int(sys.argv[1])

real_time = time.time
real_out = sys.stdout
folder = os.getcwd()
time.time = lambda: real_time() + ROUND * 40 * 86400
time.sleep = lambda seconds: None


class OutOfTime(BaseException):
    pass


class Output(io.StringIO):
    """Remembers which line of the program printed what."""

    def __init__(self):
        super().__init__()
        self.by_line = {}

    def write(self, text):
        frame = sys._getframe(1)
        while frame and frame.f_code.co_filename != NAME:
            frame = frame.f_back
        if frame:
            self.by_line[frame.f_lineno] = self.by_line.get(frame.f_lineno, "") + text
        return super().write(text)


def limited(action, *arguments):
    """Ends a program that runs for too long, on every system. Only its own time counts."""
    deadline = time.process_time() + SECONDS

    def trace(frame, event, arg):
        if frame.f_code.co_filename != NAME:
            return None
        if time.process_time() > deadline:
            raise OutOfTime(f"still running after {SECONDS} s")
        return trace

    sys.settrace(trace)
    try:
        return action(*arguments)
    finally:
        sys.settrace(None)


def trailing_comments(code):
    """The comments that share their line with a statement, by line number."""
    comments = {}
    for token in tokenize.generate_tokens(io.StringIO(code).readline):
        if token.type == tokenize.COMMENT and token.line[: token.start[1]].strip():
            comments[token.start[0]] = token.string.lstrip("# ")
    return comments


def changed_name(node):
    """The name that a statement assigns or calls a method of."""
    if isinstance(node, ast.Assign):
        target = node.targets[0]
    elif isinstance(node, ast.Expr) and isinstance(node.value, ast.Call):
        target = getattr(node.value.func, "value", None)
    else:
        target = None
    return target.id if isinstance(target, ast.Name) else None


def run(program):
    code = program["code"]
    typed = iter(program.get("typed", []))

    def read(prompt=""):
        try:
            return next(typed)
        except StopIteration:
            raise EOFError("waits for input") from None

    random.seed(ROUND)
    os.chdir(tempfile.mkdtemp(dir=folder))
    scope = {"__name__": "__main__", "input": read, **program.get("names", {})}
    output = Output()
    values = {}
    comments = {}
    error = None
    sys.stdout = output
    try:
        body = ast.parse(code, NAME).body
        comments = trailing_comments(code)
        for node in body:
            limited(exec, compile(ast.Module([node], []), NAME, "exec"), scope)
            name = changed_name(node)
            if name in scope:
                values[node.end_lineno] = [str(scope[name]), repr(scope[name])]
    except BaseException as problem:
        error = {"name": type(problem).__name__, "text": str(problem)}
    finally:
        sys.stdout = real_out
    promises = [
        {"text": text, "printed": output.by_line.get(line), "values": values.get(line, [])}
        for line, text in comments.items()
    ]
    return {"output": output.getvalue(), "error": error, "promises": promises}


def values(program):
    """Spans are the code in a sentence, where `x` may stand before the line that sets it."""
    spans = program["spans"]
    scope = {"input": None, "date": datetime.date, "timedelta": datetime.timedelta}
    quietly(exec, program["code"], scope)
    for span in spans:
        if not is_expression(span):
            quietly(exec, span, scope)
    return {"values": [value_texts(span, scope) for span in spans]}


def is_expression(code):
    try:
        return bool(ast.parse(code, mode="eval"))
    except SyntaxError:
        return False


def value_texts(span, scope):
    """How the value of an expression may be written, and the name of its type."""
    if not is_expression(span) or (span.isidentifier() and span not in scope):
        return []
    done, value, printed = quietly(eval, span, scope)
    if not done:
        return []
    return [printed.strip()] if printed else [str(value), repr(value), type(value).__name__]


def quietly(action, code, scope):
    sys.stdout = io.StringIO()
    try:
        value = limited(action, compile(code, NAME, action.__name__), scope)
        return True, value, sys.stdout.getvalue()
    except BaseException:
        return False, None, ""
    finally:
        sys.stdout = real_out


def parse(program):
    code = program["code"]
    block = re.sub("^", "    ", code, flags=re.M)
    error = None
    for attempt in (
        code,
        f"{code}\n    pass",
        f"{code}\ndef f():\n    pass",
        f"while True:\n{block}",
        f"def f():\n{block}",
        f"def f():\n{block}\n        pass",
        f"try:\n    pass\n{code}\n    pass",
        f"if True:\n    pass\n{code}\n    pass",
        f"match 1:\n{block}\n        pass",
    ):
        try:
            compile(attempt, NAME, "exec")
            return {"error": None}
        except SyntaxError as problem:
            error = error or {"name": "SyntaxError", "text": problem.msg}
    return {"error": error}


modes = {"run": run, "values": values, "parse": parse}
for program in json.load(sys.stdin):
    result = modes[program["mode"]](program)
    print(json.dumps({"id": program["id"], **result}), file=real_out, flush=True)
