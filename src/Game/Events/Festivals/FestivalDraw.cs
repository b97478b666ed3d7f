namespace Game.Events.Festivals;

/// <summary>The strip of rounds: the last, the present and the next one. It slides to the left after each flip.</summary>
public sealed class FestivalDraw : Component
{
    public FestivalGroup groupPrefab = null!;

    // Where a row leaves, stands last, is played, waits, and is made.
    public Vector3 POS_D = new(-700, 0, 0);
    public Vector3 POS_L = new(-290, 0, 0);
    public Vector3 POS_C;
    public Vector3 POS_R = new(290, 0, 0);
    public Vector3 POS_N = new(700, 0, 0);

    private FestivalGroup? groupD;
    private FestivalGroup? groupL;
    private FestivalGroup? groupC;
    private FestivalGroup? groupR;

    public void SetContent(FestivalInfoVO info)
    {
        groupD.OrNone()?.Object.DestroyNow();

        if (info.lastStates is { Length: > 0 })
            (groupL = Put(groupL, POS_L)).SetContentSmall(info.lastStates);
        (groupC = Put(groupC, POS_C)).SetContentNormal(null);
        (groupR = Put(groupR, POS_R)).SetContentSmall(null);
    }

    public void Flip(FestivalFlipVO flip) => groupC?.Flip(flip.states, flip.select);

    public void Round()
    {
        groupL.OrNone()?.MoveToDes(POS_D);
        groupC?.MoveToSmall(POS_L);
        groupR?.MoveToNor(POS_C);
        var next = Put(null, POS_N);
        next.SetContentSmall(null);
        next.MoveToSmall(POS_R);
        (groupD, groupL, groupC, groupR) = (groupL, groupC, groupR, next);
    }

    private FestivalGroup Put(FestivalGroup? group, Vector3 place)
    {
        group = group.OrNone() ?? groupPrefab.Copy(Object);
        Tween.StopAll(group.Object, below: true);
        group.LocalPosition = place;
        return group;
    }
}
