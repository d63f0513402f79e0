; Lets links open the program before it was ever started; later it registers itself.
!macro customInstall
  WriteRegStr SHELL_CONTEXT "Software\Classes\orvix" "" "URL:Orvix Learning"
  WriteRegStr SHELL_CONTEXT "Software\Classes\orvix" "URL Protocol" ""
  WriteRegStr SHELL_CONTEXT "Software\Classes\orvix\shell\open\command" "" '"$appExe" "%1"'
!macroend

!macro customUnInstall
  DeleteRegKey SHELL_CONTEXT "Software\Classes\orvix"
  DeleteRegKey HKCU "Software\Classes\orvix"
!macroend
