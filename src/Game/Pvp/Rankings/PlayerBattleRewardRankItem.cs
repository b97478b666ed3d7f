namespace Game.Pvp.Rankings;

/// <summary>A line of the ranking pop-up. A tap opens the profile.</summary>
public sealed class PlayerBattleRewardRankItem : RankingRow
{
    private const int LastNumberedRank = 100;

    public Sprite pointSprite = null!;
    public OTA_Texture pointTexture = null!;

    /// <summary>The icon beside the score; empty for none.</summary>
    public string? pointSprName;

    /// <summary>The icon is a downloaded picture and not a sprite.</summary>
    public bool isOtaIcon;

    private RankItemInfo? rankVo;

    public void SetIconName(string? name, bool isOta) => (pointSprName, isOtaIcon) = (name, isOta);

    /// <summary>Takes the icon of one of the duel rankings.</summary>
    public void SetPointSprite(PlayerBattleRewardPageType page) => (pointSprName, isOtaIcon) = page switch
    {
        PlayerBattleRewardPageType.Wealth or PlayerBattleRewardPageType.Betting => ("item_10148", true),
        PlayerBattleRewardPageType.Wise => ("arena_icon_victory", false),
        _ => ("", false),
    };

    /// <summary>Without an entry the row hides.</summary>
    public void SetContent(RankItemInfo? entry)
    {
        SetActive(entry != null);
        if (entry == null)
            return;

        rankVo = entry;
        ShowIcon();
        l_name.Text = entry.playerName ?? "";
        l_point.Text = Utils.IntToString(entry.rankCount);
        ShowPlace(entry.rank, entry.rank is >= 1 and <= LastNumberedRank ? Utils.IntToString(entry.rank) : "100+");
        MarkAsOwn(IsPlayer(entry.userId));
    }

    private void ShowIcon()
    {
        bool hasIcon = !string.IsNullOrEmpty(pointSprName);
        pointTexture.SetActive(hasIcon && isOtaIcon);
        pointSprite.SetActive(hasIcon && !isOtaIcon);
        if (!hasIcon)
            return;
        if (isOtaIcon)
            pointTexture.SetMiscRes(pointSprName!);
        else
            pointSprite.SpriteName = pointSprName!;
    }

    private void OnClick()
    {
        if (rankVo?.userId >= 1)
            OpenProfile(rankVo.userId, isOwn: false);
    }
}
