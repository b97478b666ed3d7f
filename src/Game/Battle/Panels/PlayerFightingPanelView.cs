namespace Game.Battle.Panels;

/// <summary>Two parties against each other, with their classes and equipment.</summary>
[StartupView(49, ApplicationFacade.MODULE_PVP_FIGHTING)]
public sealed partial class PlayerFightingPanelView : BaseFighting
{
    /// <summary>How far the commanders make way for a squad and the names of its skills, and how long that takes.</summary>
    private const float Above = 85, Below = -116, AsideSeconds = 0.3f;

    /// <summary>On narrower screens the squads leave no room beside them.</summary>
    private const int RoomyScreen = 1060;

    /// <summary>Holds the classes and the equipment of both, and the flags of their parties.</summary>
    public ViewObject commanders = null!;

    /// <summary>Stands in for <see cref="BaseFighting.btnSkip"/> on narrow screens.</summary>
    public ViewObject narrowSkip = null!;

    public ClassBadge selfClass = null!;
    public ClassBadge rivalClass = null!;
    public EquipmentTable selfEquipment = null!;
    public EquipmentTable rivalEquipment = null!;

    public static bool IsNarrow => Screen.Width < RoomyScreen;

    /// <summary>Plays a battle without the badges of the classes.</summary>
    public void SetContent(BattleInfoVO battle)
    {
        SetSeries([]);
        Begin(battle, classes: null);
    }

    /// <summary>Plays a battle with the badges of the classes, if it has any.</summary>
    public void SetGvGContent(BattleInfoVO battle)
    {
        SetSeries([]);
        Begin(battle, battle.gvgBattle);
    }

    public override void SetBattleData(BattleInfoVO vo)
    {
        base.SetBattleData(vo);
        commanders.LocalPosition = new Vector3(0, IsNarrow ? Above : 0, 0);
        bool showsEquipment = vo is { equipInfo: not null, playerInfo: not null };
        selfEquipment.SetActive(showsEquipment);
        rivalEquipment.SetActive(showsEquipment);
        if (vo is not { equipInfo: { } worn, playerInfo: { } players })
            return;

        selfEquipment.SetContent(worn.self, worn.selfHurt, players.selfName, players.selfFlag);
        rivalEquipment.SetContent(worn.rival, worn.rivalHurt, players.rivalName, players.rivalFlag);
    }

    /// <summary>The badge of the side that casts a skill lights up.</summary>
    public void StartClassAnim(PkSkill skill, BaseForce opponent) => (opponent == host ? rivalClass : selfClass).Play();

    public override string GetFightingType() => "PVP";

    public override void do_embattle()
    {
        base.do_embattle();
        Tween.Move(commanders, new Vector3(0, attacker == host ? Above : Below, 0), AsideSeconds);
    }

    protected override void Created()
    {
        base.Created();
        eventHandler = OnBattleMessage;
        if (!IsNarrow)
            return;

        btnSkip.Active = false;
        btnSkip = narrowSkip;
    }

    private void Begin(BattleInfoVO battle, GvGVersusVO? classes)
    {
        SetBattleData(battle);
        Play();
        selfClass.Show(classes?.selfClass);
        rivalClass.Show(classes?.rivalClass);
    }
}
