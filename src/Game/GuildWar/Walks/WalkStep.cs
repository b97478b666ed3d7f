namespace Game.GuildWar.Walks;

/// <summary>
/// The step that is under way: how far it has come, and its answer. Each step has a ticket, by which an answer that comes after its
/// step has ended is told from that of the next one.
/// </summary>
public sealed class WalkStep
{
    private int lastTicket;

    /// <summary>That of the newest answer so far.</summary>
    private int answeredTicket;

    public GvGQuestingState State { get; private set; }

    /// <summary>Null until the answer has come, and for good when it comes too late.</summary>
    public GvGQuestMoveVO? Answer { get; private set; }

    /// <summary>An animation of the view leads on from here, and with the view it ends.</summary>
    public bool IsAnimated => State is GvGQuestingState.moving or GvGQuestingState.dropItem or GvGQuestingState.bossAppear;

    /// <returns>The ticket for its request.</returns>
    public int Begin()
    {
        State = GvGQuestingState.moving;
        return ++lastTicket;
    }

    public void GoOn(GvGQuestingState next) => State = next;

    public void End() => (State, Answer) = (GvGQuestingState.readyExplore, null);

    /// <summary>The player enters a building: no earlier step's answer counts there.</summary>
    public void BeginAnew()
    {
        answeredTicket = lastTicket;
        End();
    }

    public bool IsNews(GvGQuestMoveVO answer) => answer.ticket > answeredTicket;

    /// <returns>Whether it is the answer to this step, and in time to be shown.</returns>
    public bool Take(GvGQuestMoveVO answer)
    {
        answeredTicket = answer.ticket;
        if (answer.ticket != lastTicket || State != GvGQuestingState.moving)
            return false;
        Answer = answer;
        return true;
    }
}
