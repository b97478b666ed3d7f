namespace Game.Pvp.Duels;

public static class PlayerBattleUtil
{
    public static KnightLevel GetKnightLevel(PlayerBattleSinglePlayerInfoVo? info) => info?.honor switch
    {
        >= 100 and < 110 => KnightLevel.Silver,
        >= 110 and < 300 => KnightLevel.Gold,
        _ => KnightLevel.Bronze,
    };

    public static string GetKnightLevelString(KnightLevel level) => DataStr.getString(level switch
    {
        KnightLevel.Gold => "Duel.gold.10",
        KnightLevel.Silver => "Duel.silver.11",
        _ => "Duel.bronze.12",
    });

    public static bool HasTargetPlayerInMatch(PlayerBattleSingleMatchInfoVo? match, int uid) =>
        match is { challenger: { } left, beChallenger: { } right } && (left.uid == uid || right.uid == uid);

    /// <summary>Shows a card's art as a knight's head; an unknown card changes nothing.</summary>
    internal static void ShowHead(OTA_Texture? head, int avatar)
    {
        if (GDSProxy.Instance.gds_GetCard(avatar) is { } card)
            head?.SetLatestCardRes(Utils.IntToString(card.imgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126);
    }

    internal static void ShowMask(bool isShown) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_PLAYER_BATTLE_MASK, isShown);

    internal static void Tell(string textKey, bool ignoreMask = false)
    {
        var message = ConfirmationExtension.GetConfirmationVOWithOneButton(textKey);
        message.IgnoreMask = ignoreMask;
        message.ShowConfirmView();
    }
}
