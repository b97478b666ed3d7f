using System.Globalization;

namespace Game.Siege.Attacks;

/// <summary>The choice of a difficulty before an attack on a wall, a gate or troops.</summary>
[StartupMediator(84, ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY)]
public sealed class CastleSelectDifficultMediator(CastleSelectDifficultView view) : SiegeMediator(NAME, view)
{
    public const string NAME = "CastleSelectDifficultMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY;

    public override void OnRegister()
    {
        view.Chosen += difficulty => csp?.getVSInfoNpc(difficulty);
        view.Mended += () => csp?.getSelectDifficultyData();
    }

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlayBG(SoundName.BG_SIEGE_CASTLEVIEW_COMBAT);
        MainContainer.SetOTABackground("bg_castle_enter_battle_npc");
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY)]
    private void Open(CastleInfoVO castle, string? attacked)
    {
        if (attacked == null)
            return;
        if (!isActive)
            TakeOver();
        view.SetContent(castle, (DefenseItemType)int.Parse(attacked, CultureInfo.InvariantCulture));
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY_BACK)]
    private void GoBack() => csp?.ReloadCastle();
}
