namespace Game.Ui.Buttons;

public enum EExpandDirection { EED_East, EED_West, EED_North, EED_South }
