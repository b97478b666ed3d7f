namespace Game.Inventory.Cells;

/// <summary>
/// One tier of a reward table: who gets it, and what. It grows downwards by a line whenever the rewards need one more.
/// </summary>
public class RewardTierRow : Component
{
    private const string Ground = "row";
    private const string OwnGround = "row_selected";

    /// <summary>How much higher the ground is than the lines of rewards.</summary>
    public float margin = 16;

    public Sprite ground = null!;
    public Label range = null!;
    public RewardStrip strip = null!;

    /// <summary>Says that this is the player's tier.</summary>
    public ViewObject ownMark = null!;

    public float Height => ground.LocalScale.Y;

    public static string RangeOfRanks(int first, int last) => DataStr.getString("Arena.rankReq", first, last);

    /// <param name="title">A range of ranks, a number of points, a rarity.</param>
    public void SetContent(string title, IEnumerable<QuestRewardNewVO>? rewards, bool isOwn = false)
    {
        range.Text = title;
        ownMark.Active = isOwn;
        ground.SpriteName = isOwn ? OwnGround : Ground;
        strip.SetRewards(rewards);
        ground.LocalScale = ground.LocalScale with { Y = Math.Max(strip.Lines, 1) * strip.step.Y * strip.LocalScale.Y + margin };
    }
}
