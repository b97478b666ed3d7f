namespace Game.Battle.Playback;

// A skipped battle has been fought all the same: in the end both sides stand as its record says.
public partial class BaseFighting
{
    /// <summary>The running round is the last that is shown.</summary>
    protected void Skip(SkipType skip)
    {
        btnSkip.Active = false;
        mSkipFlag = skip;
        host.IsHurried = guest.IsHurried = true;
    }

    /// <summary>Puts both sides where they are after the last round. It begins anew, for a running round has been shown in part.</summary>
    private void TakeAllRounds()
    {
        host.SetContent(data);
        guest.SetContent(data);
        TakeRounds(first: 0);
    }

    private void TakeSkippedRounds()
    {
        host.IsHurried = guest.IsHurried = false;

        // In a series the skip leads to its last battle.
        if (host.mBattle == data)
            TakeRounds(mRoundIndex);
        else
            TakeAllRounds();
    }

    private void TakeRounds(int first)
    {
        host.IsQuiet = guest.IsQuiet = true;
        foreach (var round in (data.rounds ?? []).Skip(first))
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
