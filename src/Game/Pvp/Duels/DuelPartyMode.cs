namespace Game.Pvp.Duels;

/// <summary>The party for a duel. Saving it stakes the player's goods, so leaving by another way calls the duel off.</summary>
public abstract class DuelPartyMode : PartyEditMode
{
    public override void Save(string? followUp)
    {
        if (followUp == null)
            Send();
        else
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, followUp);
    }

    protected abstract void Send();

    [EditMode(DeckEditMode.DuelChallenge)]
    public sealed class Challenging : DuelPartyMode
    {
        protected override void Send() => PlayerBattleProxy.Instance.SaveChallengeParty();
    }

    [EditMode(DeckEditMode.DuelFight)]
    public sealed class Accepting : DuelPartyMode
    {
        protected override void Send() => PlayerBattleProxy.Instance.SaveFightParty();
    }
}
