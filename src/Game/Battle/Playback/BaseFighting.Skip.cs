namespace Game.Battle.Playback;

// A skipped battle has been fought all the same: both sides stand as its record ends.
public partial class BaseFighting
{
    /// <summary>Ends the battle at once.</summary>
    protected void Skip(SkipType skip)
    {
        btnSkip.Active = false;
        mSkipFlag = skip;
        StopPlayback();
        owesResult = true;
        TakeAllRounds();
        OnRoundsEnd();
    }

    /// <summary>Puts both sides to where they are after the last round. It begins anew, for a running round has been shown in part.</summary>
    private void TakeAllRounds()
    {
        host.SetContent(data);
        guest.SetContent(data);
        host.IsQuiet = guest.IsQuiet = true;
        foreach (PkRound round in data.rounds ?? [])
            Take(round);
        host.IsQuiet = guest.IsQuiet = false;
        mRoundIndex = RoundCount;
    }

    // In the order of the steps.
    private void Take(PkRound round)
    {
        SetRound(round);
        attacker.TakeLastingEffects();
        attacker.TakeRevives("roundHP");
        attacker.TakeSkills(round.combos ?? [], areCombos: true);
        defender.TakeRevives("combo");
        attacker.TakeSkills(round.skills ?? [], areCombos: false);
        defender.TakeRevives("skill");
        attacker.TakeAttack();
        defender.TakeBlow();
        defender.TakeRevives("defend");
    }
}
