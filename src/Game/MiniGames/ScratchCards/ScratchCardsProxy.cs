namespace Game.MiniGames.ScratchCards;

/// <summary>The scratch cards event. A request and its answer are notifications of one name; the model sends the answers.</summary>
[StartupModel(70)]
public sealed class ScratchCardsProxy() : BaseModuleProxy(NAME)
{
    public const string NAME = "scratch_cards_proxy";
    public const string GET_INFO = "sctch_cards__get_info";
    public const string SCRATCH_CARD = "scratch_cards__scratch_card";
    public const string SCRATCH_ALL = "scratch_cards__scratch_all";
    public const string CLAIM_CARD = "scratch_cards__claim_card";
    public const string REFRESH_CARD = "scratch_cards__refresh_card";

    private readonly TimeStamp published = new();

    public ScratchCardsMainVO mainVO { get; private set; } = new();

    public bool IsCurrentDone => !mainVO.map.Contains(ScratchCardsMainVO.MAP_STATE_MASK);

    public bool IsCurrentClaimed => IsCurrentDone && mainVO.leftCards < 1;

    public void GetInfo() => Ask<ScratchCardsMainVO>("ScratchCardsService.getInfo", [], reply =>
    {
        published.UpdateStartTime();
        reply.hideCountDown -= Math.Max(reply.endCountDown, 0);
        mainVO = reply;
        Publish();
    });

    public void ScratchCard(int index) =>
        Ask<ScratchCardsDropVO>("ScratchCardsService.scratch", new() { ["target"] = Utils.IntToString(index) }, reply =>
        {
            mainVO.map[index] = ScratchCardsMainVO.MAP_STATE_SCRATCHED;
            SendNotification(SCRATCH_CARD, reply);
        });

    public void ScratchAll() => Ask<ScratchAllRewardsVO>("ScratchCardsService.scratchAll", [], reply =>
    {
        mainVO.map = reply.mapInfo;
        SendNotification(SCRATCH_ALL, reply);
    });

    public void Claim() => Ask<ScratchCardsRewardVO>("ScratchCardsService.claim", [], OnClaimed, refused: OnClaimRefused);

    public void RefreshCard() =>
        Ask<ScratchCardsMainVO>("ScratchCardsService.refresh", [], reply => Cover(reply.cardId));

    private void OnClaimed(ScratchCardsRewardVO reply)
    {
        mainVO.leftCards--;
        if (reply.nextCardId < 1 || mainVO.leftCards < 1)
        {
            Array.Fill(mainVO.map, ScratchCardsMainVO.MAP_STATE_SCRATCHED);
            Publish();
        }
        else
        {
            Cover(reply.nextCardId);
        }

        SendNotification(CLAIM_CARD, reply);
    }

    private void OnClaimRefused(BaseVO refusal) => Facade.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private void Cover(int cardId)
    {
        mainVO.cardId = cardId;
        Array.Fill(mainVO.map, ScratchCardsMainVO.MAP_STATE_MASK);
        Publish();
    }

    private void Publish()
    {
        // Time that has passed beyond the event's end comes off the closing period.
        int left = mainVO.endCountDown - published.GetTimeSpan(restart: true);
        mainVO.endCountDown = Math.Max(left, 0);
        mainVO.hideCountDown += Math.Min(left, 0);
        SendNotification(GET_INFO, mainVO);
    }
}
