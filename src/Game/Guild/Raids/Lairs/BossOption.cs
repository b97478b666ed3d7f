namespace Game.Guild.Raids.Lairs;

/// <summary>The button of one level of a boss.</summary>
public sealed class BossOption : Component
{
    public Sprite icon = null!;
    public Sprite ribbon = null!;
    public Label caption = null!;
    public Label mana = null!;
    public ViewObject lockMark = null!;
    public ViewObject light = null!;

    public event Action<ChildBossVO>? Chosen;

    public ChildBossVO? Level { get; private set; }

    public static string SpriteOf(int level) => "GuildBossOption_" + Utils.IntToString(level);

    public static string NameOf(int level) => DataStr.getString("guild.boss.difficulty_" + Utils.IntToString(level));

    /// <summary>Without a level it hides.</summary>
    public void SetContent(ChildBossVO? level)
    {
        Level = level;
        SetActive(level != null);
        if (level == null)
            return;

        caption.Text = NameOf(level.childId);
        mana.Text = Utils.IntToString(level.ManaFor(PlayerInfoProxy.GetPlayerInfo()!.totalCost));
        icon.SpriteName = SpriteOf(level.childId) + (level.locked ? "_grey" : "");
        ribbon.SpriteName = DifficultyRibbon.Of(level.childId);
        lockMark.Active = level.locked;
        light.Active = Get<TouchBox>()!.On = !level.locked;
    }

    private void OnClick() => Chosen?.Invoke(Level!);
}
