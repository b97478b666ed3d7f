namespace Game.Ui.Buttons;

public enum EButtonsChainStatus { EBCS_Closed, EBCS_Opened, EBCS_Closing, EBCS_Opening }
