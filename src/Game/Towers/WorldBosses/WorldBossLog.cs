namespace Game.Towers.WorldBosses;

/// <summary>Who did what to a boss.</summary>
public sealed class WorldBossLog : WorldBossPopup
{
    public Label labelName = null!;
    public Label labelCode = null!;
    public Label labelFinder = null!;
    public Label labelHP = null!;
    public Label labelATK = null!;
    public Label labelMVP = null!;
    public Label labelMVPBattles = null!;
    public Label labelMVPDamage = null!;
    public Label labelMyBattles = null!;
    public Label labelMyDamage = null!;
    public Label labelLog = null!;
    public OTA_Texture picture = null!;
    public ScrollPanel draggablePanel = null!;

    public void SetContent(WorldBossItemVO boss)
    {
        SetActive(true);
        string name = Names.OfBoss(boss.bossId);
        string finder = Label.Quote(boss.finderName);
        picture.SetBossRes(Utils.IntToString(boss.imgID));
        labelName.Text = DataStr.getString("worldBoss.tips.boss", name, boss.level);
        Show(labelCode, "worldBoss.Information.boss", boss.code);
        Show(labelFinder, "worldBoss.Information.unearthing", finder);
        Show(labelHP, "common.hpdot", Utils.IntToString(boss.maxHP));
        Show(labelATK, "common.atkdot", Utils.IntToString(boss.ATK));
        Show(labelMVP, "worldBoss.Information.mvp", Label.Quote(boss.mvp));
        Show(labelMVPBattles, "worldBoss.Information.number", boss.mvpBattles);
        Show(labelMVPDamage, "worldBoss.Information.damage", Utils.IntToString(boss.mvpDamage));
        Show(labelMyBattles, "worldBoss.Information.my", boss.myBattles);
        Show(labelMyDamage, "worldBoss.Information.myDamage", Utils.IntToString(boss.myDamage));

        List<string> lines =
        [
            "",
            DataStr.getString("worldBoss.tips.unearthed", finder, name, boss.level),
            .. (boss.logs ?? []).Select(
                log => DataStr.getString("worldBoss.tips.damage", Label.Quote(log.name), name, boss.level, log.damage, log.battles)),
        ];

        // A boss that still stands has neither fallen nor escaped.
        if (boss.downCountInt < 1)
            lines.Add(DataStr.getString(boss.result ? "worldBoss.tips.killed" : "worldBoss.tips.lost", name, boss.level));
        labelLog.Text = string.Join('\n', lines) + "\n";
        draggablePanel.ResetPosition();
    }

    private static void Show(Label label, string key, object value) => label.Text = FormattableString.Invariant($"{DataStr.getString(key)}{value}");
}
