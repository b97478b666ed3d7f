using LocalServer.Quests.SecretAreas;

namespace Tour.Quests;

public sealed class SecretAreaStops
{
    [Stop("secret")]
    private static void Entrance(Visit visit) => QuestStops.TapPlace(visit, MapKinds.SecretArea).See<SecretAreaEntranceView>().Wait(1);

    [Stop("secret.cost")]
    private static void Cost(Visit visit)
    {
        Entrance(visit);
        visit.Tap("Temple").See<SecretAreaCostPrompt>().Wait(1);
    }

    [Stop("secret.board")]
    private static void Board(Visit visit)
    {
        Cost(visit);
        visit.Tap("@secret.enter").See<SecretAreaMapCell>().Wait(1);
    }

    [Stop("secret.treasure")]
    private static void Treasure(Visit visit)
    {
        Resume(visit, passed: 4, losses: 1);
        int cell = World.Root.GetAll<SecretAreaMapObject>().Where(piece => piece.type == SecretAreaMapObjectType.Treasure)
            .Min(piece => piece.mapIndex);
        visit.Tap<SecretAreaMapObject>(piece => piece.mapIndex == cell).See<SecretAreaMapPopup>().Wait(1);
    }

    [Stop("secret.exit")]
    private static void Exit(Visit visit) => Resume(visit, passed: 9, losses: 2);

    [Stop("secret.thrownOut")]
    private static void ThrownOut(Visit visit) => Resume(visit, passed: 7, SecretRun.AllowedLosses).See<SecretAreaMapPopup>();

    private static Visit Resume(Visit visit, int passed, int losses)
    {
        Entrance(visit.Given(player =>
        {
            var run = player.Section<SecretArea>().Run = SecretRun.Lay(player);
            for (int i = 0; i < passed; i++)
                run.Pass();
            (run.Position, run.Losses) = (run.Arrived, losses);
        }));
        return visit.Tap("Temple").See<SecretAreaMapCell>().Wait(1.5f);
    }
}
