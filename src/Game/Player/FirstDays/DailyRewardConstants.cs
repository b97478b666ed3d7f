namespace Game.Player.FirstDays;

/// <summary>The actions of the screen with a new player's cards.</summary>
public static class DailyRewardConstants
{
    public const string ACTION_CLOSE = "action_close";
    public const string ACTION_DRAW = "action_draw";
    public const string ACTION_CARD = "action_card";
}
