namespace Game.Tests.Decks;

/// <summary>The icons of combos and lasting skills.</summary>
public sealed class ComboViewTests : IDisposable
{
    private readonly GameHost host = GameHost.ForViews(1280, 720);
    private readonly ComboSample sample;

    public ComboViewTests()
    {
        sample = host.Show("Gallery/Combos").Get<ComboSample>()!;
        host.Step(2);
    }

    public void Dispose()
    {
        Assert.Empty(host.Errors);
        host.Dispose();
    }

    [Fact]
    public void ALastingSkillAddsUpCountsDownAndGoes()
    {
        var stun = sample.lasting.items[0];
        int pulses = 0;
        sample.lasting.aniOverHandler += (_, ended) => pulses += ended.data == stun ? 1 : 0;
        sample.lasting.UpdateSkillRounds("stun", 1);
        host.Step(2);
        Assert.Equal(("3", 1), (stun.number_label.Text, pulses));

        stun.ClearSkillIcon(false);
        stun.ClearSkillIcon(false);
        Assert.Equal(("stun", "1"), (stun.mSkillType, stun.number_label.Text));
        stun.ClearSkillIcon(false);
        Assert.Null(stun.mSkillType);
    }

    [Fact]
    public void TheLastPageHoldsTheRestAndOpensItsCombo()
    {
        host.Tap("Next");
        host.Tap("Next");
        host.Step(1);
        var last = sample.pages.Object.GetAll<ComboItemView>()[^4];
        Assert.False(sample.pages.GetInChildren<MultiComboTable>()!.go_nextBtn.Active);

        host.Tap(last);
        host.WaitFor(SkillTexts.Condition(last.data!.skill));
    }
}
