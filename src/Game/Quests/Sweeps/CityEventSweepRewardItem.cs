namespace Game.Quests.Sweeps;

/// <summary>One kind of a sweep's haul: how much a plan may bring, or how much was gathered.</summary>
public sealed class CityEventSweepRewardItem : Component
{
    public RewardType type;
    public Label itemName = null!;
    public Label itemNum = null!;
    public ItemIcon otaTexture = null!;

    public enum RewardType
    {
        BossCard = 1,
        Score = 2,
        NormalCard = 3,
        GoldEnarse = 4,
    }

    /// <summary>The score has the picture of the item in which the event counts, and no name.</summary>
    public static string NameOf(RewardType type) => type switch
    {
        RewardType.BossCard => DataStr.getString("ce.rush.bosscards"),
        RewardType.NormalCard => DataStr.getString("help.label.1"),
        RewardType.GoldEnarse => DataStr.getString("card.name.1003"),
        _ => "",
    };

    public void Init(int min, int max, int bonus = 0, int scoreId = 0) =>
        Show(bonus > 0 ? $"{min}-{max}[00FF00](+{bonus})[-]" : $"{min}-{max}", scoreId);

    public void InitResult(int count, int scoreId) => Show(Utils.IntToString(count), scoreId);

    private void Show(string amount, int scoreId)
    {
        itemNum.Text = amount;
        itemName.Text = NameOf(type);
        if (type == RewardType.Score)
            otaTexture.ShowItem(scoreId);
    }
}
