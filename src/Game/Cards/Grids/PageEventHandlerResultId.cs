namespace Game.Cards.Grids;

/// <summary>What the card grid does after a screen has handled an event of one of its tiles.</summary>
public enum PageEventHandlerResultId
{
    NOTHING = 0,
    ADD = 1,
    DELETE = 2,
    DELETE_CALM = 3,
    MARK = 4,
    REPLACE = 5,
    SHOWINFO = 6,
    ERROR = 7,
    MAX = 8,
}
