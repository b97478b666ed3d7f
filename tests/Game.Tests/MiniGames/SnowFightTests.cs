using LocalServer.MiniGames.Snow;

namespace Game.Tests.MiniGames;

public sealed class SnowFightTests : ClientTest
{
    private const int Level = 6;

    private static SnowballFightModule View => World.FindComponent<SnowballFightModule>()!;

    [Fact]
    public void ARoundIsPlayedBackUntilTheScreenShowsWhatTheServerHas()
    {
        Enter(fight =>
        {
            fight.Shield = 3;
            foreach (int cell in new[] { 54, 66, 78 })
                fight.Board.Things[cell] = new SnowThing { Land = SnowThing.Kind.Monster, Icon = 2, Health = 200, Attack = 4 };
        });
        Choose(0, 1, 2);
        Throw();
        CheckTruth();
    }

    [Fact]
    public void AWeaponWithoutItsCardsIsPaidWithABottleOnceThePlayerHasAgreed()
    {
        Enter(fight => fight.Arsenal.Weapons[1] = fight.Arsenal.Weapons[1] with { Cards = [MissingCard(fight)] });
        int bottles = CommonProxyProvider.ItemProxy!.GetItemCount(SnowFight.ReadyMade);
        Choose(0, 1);
        Tap("Cancel");
        Choose(1);
        Tap("OK");
        Choose(2);
        Throw();

        var form = Assert.Single(Sent("SnowFightService.attack"));
        Assert.Equal(("6", "[1,0,3]", "[0,2,0]"), (form["bottomIndex"], form["weapons"], form["buy"]));
        Assert.Equal(Utils.IntToString(bottles - 1), View.topStatus.lab_weapon.Text);
    }

    [Fact]
    public void TheBackKeyClosesTheWeaponsBeforeItLeadsHome()
    {
        Enter(_ => { });
        Tap("Throw");
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal((false, SnowFightMediator.NAME), (View.go_mask.Active, Model<ModuleStackProxy>()!.PeekModule()));
    }

    [Fact]
    public void WhoIsSnowedInDigsOutOrGoesHome()
    {
        Enter(fight => fight.Health = 0);
        Tap("OK");
        Assert.Equal("50", View.lab_Hp.Text);
        CheckTruth();

        ChangePlayer(player => player.Section<SnowFight>().Health = 0);
        Send(SnowFightMediator.ENTER);
        Game.Step(2);
        Tap("Cancel");
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Theory]
    [InlineData(30)]
    [InlineData(0)]
    public void TheRestAlsoReachesWhoStandsBeforeAnOpenBoard(int health)
    {
        Enter(fight => fight.Health = health);
        int gems = PlayerInfoProxy.GetPlayerInfo()!.gems;
        Game.Time.Pass(SnowballFightProxy.Instance!.data!.respawnCountDown);
        Game.WaitFor(() => View.lab_Hp.Text == "100");
        Game.Step(2);
        Assert.DoesNotContain("Cancel", Game.Texts);
        Assert.Equal((true, gems), (Touch, PlayerInfoProxy.GetPlayerInfo()!.gems));
        CheckTruth();
    }

    [Theory]
    [InlineData(false, "[1,2,3]")]
    [InlineData(true, "[3,4,5]")]
    public void ChosenWeaponsStayWhenTheBoardLoadsAgainUnlessOneIsGone(bool isGone, string thrown)
    {
        Enter(fight => fight.Health = 30);
        Choose(0, 1);
        if (isGone)
            ChangePlayer(player => SnowFight.Of(player).Arsenal.Weapons.RemoveAt(0));
        Game.Time.Pass(SnowballFightProxy.Instance!.data!.respawnCountDown);
        Game.WaitFor(() => View.lab_Hp.Text == "100");
        Game.Step(2);
        bool[] chosen = [.. World.Root.GetAll<SnowballSkillView>().Select(weapon => weapon.go_leagalEff.Active)];
        Assert.Equal([!isGone, !isGone, false, false, false], chosen);
        Choose(isGone ? [1, 2, 3] : [2]);
        Throw();
        Assert.Equal(thrown, Assert.Single(Sent("SnowFightService.attack"))["weapons"]);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void ARoundThatAnotherScreenCutShortIsMadeUpFor(int secondsLate)
    {
        Enter(_ => { });
        Server.Trouble.Delay("SnowFightService.attack", TimeSpan.FromSeconds(secondsLate));
        Choose(0, 1, 2);
        Game.Tap("Throw");
        Game.Step(0.5f);
        Open(ApplicationFacade.MODULE_INBOX);
        Game.Step(2);
        Send(ApplicationFacade.POP_MODULE_STACK, true);
        Game.Step(3);
        Assert.True(Touch);
        Assert.DoesNotContain(View.spr_skills, slot => slot.Object.Active);
        CheckTruth();
    }

    [Theory]
    [InlineData(1, 40, "38,39,40,41,42")]
    [InlineData(1, 0, "-2,-1,0,1,2")]
    [InlineData(2, 5, "5,17,29,41,53,65,77")]
    [InlineData(2, 75, "75")]
    [InlineData(3, 40, "")]
    public void AWeaponReaches(int type, int target, string cells)
    {
        var ranges = new AttackRangeController { Map = new int[SnowBoard.Cells], Column = SnowBoard.Columns };
        Assert.Equal(cells, string.Join(',', ranges.GetAttackRange(type, level: 1, target)));
    }

    private static int MissingCard(SnowFight fight) =>
        GDSProxy.Instance.gdsVO!.card!.Values.First(card => card is { evolveLevel: 2 } && !fight.Arsenal.Weapons[0].Cards.Contains(card.baseId)).ID;

    /// <summary>Opens a board with a weapon of each kind on offer.</summary>
    private void Enter(Action<SnowFight> change)
    {
        GoHomeAt(SnowFight.Line);
        ChangePlayer(player =>
        {
            var fight = SnowFight.Of(player);
            fight.TakeRest(player);
            fight.Level = Level - 1;
            fight.GoOn(player);
            int[] card = [SnowArsenal.CardsOf(player).Keys.First()];
            fight.Arsenal.Weapons = [.. Enum.GetValues<SnowWeapon.Kind>().Select(type => new SnowWeapon((int)type, type, card))];
            change(fight);
        });
        Send(SnowFightMediator.ENTER);
        Game.Step(4);
    }

    /// <summary>Taps weapons by their places, after opening the drawer.</summary>
    private void Choose(params int[] places)
    {
        if (!View.go_mask.Active)
            Tap("Throw");
        foreach (int place in places)
        {
            Game.Tap(World.Root.GetAll<SnowballSkillView>()[place]);
            Game.Step(0.5f);
        }
    }

    private void Throw()
    {
        Game.Tap("Throw");
        Game.Step(0.5f);
        Game.WaitFor(() => Touch);
        Game.Step(1.5f);
    }

    private void Tap(string target)
    {
        Game.Tap(target);
        Game.Step(1.5f);
    }

    private void CheckTruth()
    {
        var shown = SnowballFightProxy.Instance!.data!;
        ChangePlayer(player =>
        {
            var fight = player.Section<SnowFight>();
            Assert.Equal((fight.Health, fight.Shield), (shown.HP!.current, shown.HP.shield));
            Assert.Equal(
                fight.Board.Things.Select(thing => (thing.Key, (int)thing.Value.Land, thing.Value.Health, thing.Value.Sleep)),
                shown.map!.Index().Where(cell => !cell.Item.IsEmpty).Select(cell => (cell.Index, cell.Item.land, cell.Item.HP, cell.Item.sleep)));
        });
    }
}
