namespace Game.Battle.Versus;

/// <summary>All that the versus screen tells of one side, beside its leader's picture.</summary>
public sealed class VersusSideView : Component
{
    private const int CombosOfSquad = 4;

    public Label lb_name = null!;
    public EXT_BounceNum attack = null!;
    public EXT_BounceNum health = null!;
    public EXT_BounceNum speed = null!;

    /// <summary>Says that the numbers are those of the party's leader.</summary>
    public ViewObject go_leader = null!;

    public ViewObject go_combos = null!;

    /// <summary>What the whole party has, for a boss's numbers aren't to be compared with the leader's.</summary>
    public Label totalATK = null!;

    public Label totalHP = null!;

    /// <summary>One for each squad.</summary>
    public List<ViewObject> comboRows = [];

    /// <summary>Four for each squad.</summary>
    public List<OTA_Texture> comboIcons = [];

    public ViewObject go_class = null!;
    public OTA_Texture classBadge = null!;
    public EquipmentTable equipment = null!;

    private TweenColor[] NumberColors => [attack.Get<TweenColor>()!, health.Get<TweenColor>()!, speed.Get<TweenColor>()!];

    public void ShowParty(VersusSideVO party)
    {
        go_leader.Active = true;
        ShowValues(party.hero?.ATK ?? 0, party.hero?.HP ?? 0, party.hero?.speed ?? 0);
        ShowCombos(party.selfCombos);
        totalATK.Text = Utils.IntToString(party.totalATK);
        totalHP.Text = Utils.IntToString(party.totalHP);
    }

    public void ShowBoss(int atk, int hp)
    {
        go_leader.Active = false;
        ShowValues(atk, hp, 0);
        ShowCombos(null);
    }

    /// <summary>The numbers take another colour and rise.</summary>
    public void CountUp(int atk, int hp, float seconds)
    {
        attack.SetNumber(atk, seconds);
        health.SetNumber(hp, seconds);
        foreach (var color in NumberColors)
            color.PlayForward();
    }

    /// <param name="playerClass">Null hides the badge.</param>
    public void ShowClass(int? playerClass)
    {
        go_class.Active = playerClass > 0;
        if (playerClass > 0)
            classBadge.SetMiscRes(ClassesMediator.GetBigClassSpriteName(playerClass.Value), poolID: AssetPoolId.GVG_OTHERS);
    }

    public void ShowEquipment(bool isShown, List<EquipmentData?>? pieces, int addition)
    {
        equipment.SetActive(isShown);
        if (isShown)
            equipment.SetContent(pieces, addition);
    }

    private void ShowValues(int atk, int hp, int leaderSpeed)
    {
        attack.ResetTo(atk);
        health.ResetTo(hp);
        speed.ResetTo(leaderSpeed);
        foreach (var color in NumberColors)
            color.ResetToStart();
    }

    private void ShowCombos(List<List<ComboItemVO>?>? squads)
    {
        go_combos.Active = squads is { Count: > 0 };
        for (int squad = 0; squad < comboRows.Count; squad++)
        {
            var combos = squads?.ElementAtOrDefault(squad);
            comboRows[squad].Active = combos != null;
            for (int place = 0; place < CombosOfSquad; place++)
            {
                var icon = comboIcons[squad * CombosOfSquad + place];
                if (combos?.ElementAtOrDefault(place) is { } combo)
                    icon.SetComboIcon(Utils.IntToString(combo.skill));
                else
                    icon.Release();
            }
        }
    }
}
