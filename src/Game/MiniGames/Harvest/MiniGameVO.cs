namespace Game.MiniGames.Harvest;

/// <summary>The answer to every request of the harvest draw.</summary>
public sealed class MiniGameVO : BaseVO
{
    public const int OnePicture = 1;
    public const int OwnPictures = 2;

    public int status;

    /// <summary>Of a single play: what was picked, then what the other options held.</summary>
    public List<QuestRewardVO>? reward;

    /// <summary>Of a batch: one for each draw.</summary>
    public List<QuestRewardVO>? rewards;

    /// <summary>The price of a play for those who lack the tickets.</summary>
    public int gems;

    /// <summary>The price of a play in tickets.</summary>
    public int token;

    public int type;
    public DeckItemVO? banner;
    public MiniGameBatchVO? batch;

    public DeckItemVO? GetRewardCard() => reward?.FirstOrDefault()?.card?.FirstOrDefault();

    public string GetRewardTitle() => GetRewardCard() is { } card
        ? Names.OfCard(card.id)
        : RewardItem()?.fix_name ?? "";

    public string GetRewardDesc()
    {
        if (GetRewardCard() is not { } card)
            return RewardItem()?.fix_desc ?? "";
        string skill = Utils.IntToString(card.skillId);
        string caption = DataStr.getString("common.card.skill.labelColon");
        return $"[FDCC90]{caption}[-]  {Names.OfSkill(skill)}\n{DataStr.getString("skill.desc." + skill)}";
    }

    private RewardItemVO? RewardItem()
    {
        var item = reward?.FirstOrDefault()?.extra?.FirstOrDefault();
        item?.fixData();
        return item;
    }
}
