namespace Game.Vip.Summons;

/// <summary>What a summon has brought. Other screens fill one by hand to show a list of cards in the summary.</summary>
public class GachaResultVO : BaseVO
{
    public string? costType;
    public int costCount;
    public DropVO? drop;
    public List<ItemVO>? items;

    /// <summary>Extra rewards in place of those that still wait to be shown.</summary>
    public List<QuestRewardNewVO>? rewardItems;

    /// <summary>Extra rewards beside those that still wait to be shown.</summary>
    public List<QuestRewardNewVO>? comprewardItems;

    public string? curGachaId;

    /// <summary>Replaces the offer that was summoned.</summary>
    public GachaItemVO? nextTier;

    public int vipRetryCount;

    /// <summary>A VIP may exchange a card for another one.</summary>
    public bool gachaCanRetry;

    public int gachaRetryCount;
    public int gachaRetryMaxCount;
    public GachaRetryVO? retryInfo;

    /// <summary>The summary's caption; without one it makes its own.</summary>
    public string? gachaTopMessage;

    public string? gachaBG;

    /// <summary>The summary's name on the module stack, where it isn't the usual one.</summary>
    public string? showMoudleName;

    /// <summary>The summary's home button fetches the home screen anew.</summary>
    public bool loadInfo;

    /// <summary>More than one card or piece.</summary>
    public bool IsBatch => (drop?.cardList?.Count ?? 0) + (drop?.equipList?.Count ?? 0) > 1;

    /// <summary>Asks whether a card of this result is to be given up for another one, or says that no try is left.</summary>
    public void AskToRetry(DeckItemVO card, Action retry)
    {
        if (gachaRetryCount < 1)
        {
            ConfirmationExtension.Tell("vip.gacha.text.errorText");
            return;
        }

        var question = ConfirmationExtension.GetConfirmationVO("vip.gacha.text.popUpText", Names.OfCard(card.id));
        question.bottomtips = DataStr.getString("vip.gacha.btn.popUpTips", gachaRetryCount, gachaRetryMaxCount);
        question.SetOkClickHandler(retry).ShowConfirmView();
    }
}
