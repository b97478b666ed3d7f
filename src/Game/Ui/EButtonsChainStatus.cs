namespace Game.Ui;

public enum EButtonsChainStatus { EBCS_Closed, EBCS_Opened, EBCS_Closing, EBCS_Opening }
