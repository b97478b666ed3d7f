using System.Globalization;

namespace Game.Siege.Attacks;

/// <summary>The choice of a difficulty before an attack on a wall, a gate or troops.</summary>
[StartupMediator(84, ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY)]
public class CastleSelectDifficultMediator(CastleSelectDifficultView view) : SiegeMediator(NAME, view)
{
    public const string NAME = "CastleSelectDifficultMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY;

    public override void OnRegister()
    {
        view.Chosen += difficulty => csp?.getVSInfoNpc(difficulty);
        view.Mended += () => csp?.getSelectDifficultyData();
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY, ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY_BACK,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification)
        {
            case { Name: ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY, Body: CastleInfoVO castle, Type: { } type }:
                if (!isActive)
                    TakeOver();
                view.SetContent(castle, (DefenseItemType)int.Parse(type, CultureInfo.InvariantCulture));
                break;
            case { Name: ApplicationFacade.MODULE_CASTLE_ENTER_SELECT_DIFFICULTY_BACK }:
                csp?.ReloadCastle();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlayBG(SoundName.BG_SIEGE_CASTLEVIEW_COMBAT);
        MainContainer.SetOTABackground("bg_castle_enter_battle_npc");
    }
}
