namespace Game.MiniGames.Bingo;

[StartupModel(71)]
public sealed class CardsBingoProxy() : Proxy(NAME)
{
    public const string NAME = "cards_bingo_proxy";

    private readonly TimeStamp eventEndStamp = new();
    private CardsBingoRewardsInfoVO? rewardsInfoVO;

    public CardsBingoEntranceVO? EntranceVO { get; private set; }

    public void GetEntranceData() => Ask<CardsBingoEntranceVO>("CardsBingoService.getCards", [], board =>
    {
        eventEndStamp.UpdateStartTime();
        board.hideCountDown -= Math.Max(0, board.endCountDown);
        Publish(board);
    });

    public void GetCaptureData() =>
        Ask<CardsBingoCaptureVO>("CardsBingoService.getCaptureInfo", [], offer => Tell(CardsBingoMediator.GET_CAPTURE_DATA, offer));

    /// <param name="isLastOfItsKind">The player has no further card for the other cells that ask for this one.</param>
    public void SendCapture(int pos, int cardGid, bool isLastOfItsKind)
    {
        Ask<CardBingoCaptureResVO>(
            "CardsBingoService.capture",
            new() { ["pos"] = Utils.IntToString(pos), ["gid"] = Utils.IntToString(cardGid) },
            Captured,
            () => SendNotification(CardsBingoMediator.CAPTURE_FAILED));

        void Captured(CardBingoCaptureResVO reply)
        {
            if (EntranceVO is not { } board || board.map.ElementAtOrDefault(pos) is not { } captured)
                return;
            captured.status = CardsBingoCellVO.CELL_DONE;
            foreach (var cell in board.map.Where(cell => isLastOfItsKind && cell.id == captured.id && cell.IsEnable))
                cell.status = CardsBingoCellVO.CELL_DISABLE;
            if (!board.HasReward)
                board.reward = reply.hasNewReward;
            Publish(board);
        }
    }

    public void GetRewardData()
    {
        if (rewardsInfoVO != null)
            Tell(CardsBingoMediator.GET_REWARD_INFO, rewardsInfoVO);
        else
            Ask<CardsBingoRewardsInfoVO>(
                "CardsBingoService.getRewardInfo", [], info => Tell(CardsBingoMediator.GET_REWARD_INFO, rewardsInfoVO = info));
    }

    public void ClaimReward() => Ask<CardsBingoClaimRewardVO>(
        "CardsBingoService.claimReward", [], Claimed, refused: _ => SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME));

    public void Release() => (EntranceVO, rewardsInfoVO) = (null, null);

    private void Tell(string notification, BaseVO reply) => SendNotification(notification, reply, NotificationType.SERVER_RESPONSE);

    private void Claimed(CardsBingoClaimRewardVO reply)
    {
        Tell(CardsBingoMediator.CLAIM_REWARD, reply);
        if (EntranceVO is not { } board)
            return;
        board.reward = CardsBingoEntranceVO.NO_REWWARD;
        Publish(board);
    }

    /// <summary>The time that has passed comes off the event first, and only the rest off the time after its end.</summary>
    private void Publish(CardsBingoEntranceVO board)
    {
        int left = board.endCountDown - eventEndStamp.GetTimeSpan(restart: true);
        board.endCountDown = Math.Max(0, left);
        board.hideCountDown += Math.Min(0, left);
        EntranceVO = board;
        Tell(CardsBingoMediator.ENTRANCE_MODULE, board);
    }
}
