namespace Game.MiniGames.GuessCards;

public sealed class GuessCardsProxy() : Proxy(GuessCardsMediator.NAME)
{
    public EnterVO? data;

    public void Enter() => Ask<EnterVO>("GuessCardsService.enter", [], reply =>
    {
        data = reply;
        SendNotification(GuessCardsMediator.ENTER, reply, NotificationType.SERVER_RESPONSE);
    });

    /// <summary>Turns a card over if the player can pay for it.</summary>
    public void Claim(int target)
    {
        switch (data?.cost)
        {
            case { gems: > 0 } cost when !PlayerInfoProxy.Instance!.HaveEnoughGems(cost.gems):
                break;
            case { gems: < 1, stones: > 0 } cost when CommonProxyProvider.ItemProxy!.GetItemCount(data.costItem) < cost.stones:
                ConfirmationExtension.Tell("error.10148");
                break;
            case { gems: > 0 } or { stones: > 0 }:
                ClaimRequest(target);
                break;
        }
    }

    private void ClaimRequest(int target) => Ask<ClaimVO>("GuessCardsService.claim", new() { ["target"] = Utils.IntToString(target) }, reply =>
    {
        data?.cost = reply.cost;
        SendNotification(GuessCardsMediator.GUESS_CARD, reply, NotificationType.SERVER_RESPONSE);
    });

    public sealed class EnterVO : BaseVO
    {
        /// <summary>The item that "stones" counts.</summary>
        public int costItem;

        public int nextDay;
        public CostVO? cost;

        /// <summary>The cards that are turned over, by their places.</summary>
        public Dictionary<string, QuestRewardNewVO>? map;

        /// <summary>Only of a new game: what is shown before the shuffle.</summary>
        public List<QuestRewardNewVO>? preview;
    }

    public sealed class ClaimVO : BaseVO
    {
        /// <summary>Of the next guess.</summary>
        public CostVO? cost;

        public Dictionary<string, QuestRewardNewVO>? map;
    }
}
