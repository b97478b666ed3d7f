namespace Game.Player.Levels;

/// <summary>The icon and count of a reward, for a new level or a battle.</summary>
public sealed class LevelUpRewardItem : Component
{
    public Picture icon = null!;
    public OTA_Texture OTAIcon = null!;

    /// <summary>Items have theirs in their pictures.</summary>
    public ViewObject? cardFrame;

    public Label count = null!;
    public Label? count2;

    /// <summary>What the reward is called, where there is room for it.</summary>
    public Label? title;

    public void SetContent(LevelUpRewardItemDataStruct reward)
    {
        count.Text = "x" + reward.count;
        count2?.Text = count.Text;

        var card = reward.type == GDS_TYPE.T_CARD ? reward.card : null;
        title?.Text = card?.Name ?? Names.OfItem(reward.itemId);
        bool isDownloaded = card != null || ResourcePathConfig.IsOTAItem(reward.itemId);
        cardFrame?.Active = card != null;
        icon.SetActive(!isDownloaded);
        OTAIcon.SetActive(isDownloaded);
        if (card != null)
        {
            OTAIcon.SetLatestCardRes(Utils.IntToString(card.imgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126);
        }
        else if (isDownloaded)
        {
            OTAIcon.SetItemRes(reward.itemId);
        }
        else
        {
            OTAIcon.Release();
            icon.Path = reward.texname;
        }
    }

    public sealed class LevelUpRewardItemDataStruct
    {
        /// <summary>An item or a card, by <see cref="GDS_TYPE"/>.</summary>
        public int type;

        public int itemId;
        public string count = "";

        /// <summary>The path of a built-in icon.</summary>
        public string? texname;

        public DeckItemVO? card;
    }
}
