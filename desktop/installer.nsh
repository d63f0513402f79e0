; Links open the program from the first start on, not only after it: the installer registers them.
!macro customInstall
  WriteRegStr SHELL_CONTEXT "Software\Classes\orvix" "" "URL:Orvix Learning"
  WriteRegStr SHELL_CONTEXT "Software\Classes\orvix" "URL Protocol" ""
  WriteRegStr SHELL_CONTEXT "Software\Classes\orvix\shell\open\command" "" '"$appExe" "%1"'
!macroend

; The program registers itself for the person, too.
!macro customUnInstall
  DeleteRegKey SHELL_CONTEXT "Software\Classes\orvix"
  DeleteRegKey HKCU "Software\Classes\orvix"
!macroend
