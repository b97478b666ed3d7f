namespace Game.Tests.Assets.Textures;

public sealed class OTA_TextureTests : ContentTest
{
    private readonly OTA_Texture cell;

    public OTA_TextureTests()
    {
        var card = new ViewObject("Card", World.Root);
        var picture = new ViewObject("Art", card);
        picture.Add<Picture>();
        cell = picture.Add<OTA_Texture>();
    }

    private string? Shown => cell.Object.Active ? cell.texture!.Texture?.Name : null;

    [Theory]
    [InlineData("card/card_s1_1.brix", "card")]
    [InlineData("misc/tree.brix", "misc")]
    [InlineData("boss/boss_1.brix", "boss")]
    [InlineData("npc/npc_1.brix", "npc")]
    [InlineData("misc/skill_combo_1.brix", "combo")]
    public void ACellThatIsUsedAgainDropsTheEarlierPicture(string late, string kind)
    {
        ServePicture(late);
        ServePicture("misc/flower.brix");
        Hold(late);
        Ask(kind);
        Stage.Step(0.1f);

        cell.SetMiscRes("flower", needActive: true);
        Stage.WaitFor(() => cell.texture!.Texture?.Name == "flower");
        Let(late);
        Stage.Step(0.2f);
        Assert.Equal("flower", Shown);

        // A built-in picture takes a cell over as well.
        Ask(kind);
        cell.SetLocalTexture("icon_gem");
        Stage.Step(0.2f);
        Assert.Equal("icon_gem", Shown);
    }

    [Fact]
    public void ABuiltInPictureShowsACellThatStillWaitsForADownload()
    {
        cell.SetMiscRes("flower");
        cell.SetLocalTexture("icon_gem");
        Assert.Equal("icon_gem", Shown);
    }

    [Fact]
    public void ACardsCallbackGetsItsOwnArtAndTheDefaultOfTheNext()
    {
        ServePicture("card/card_s2_1.brix");
        ServePicture("card/card_s2_2.brix");
        Hold("card/card_s2_1.brix");
        var first = new List<string>();
        var second = new List<string>();
        cell.SetCardRes("1", Card.CardSizeT.SIZE_195_293, 1, callback: picture => first.Add(picture!.Name));
        Stage.Step(0.1f);
        cell.SetCardRes("2", Card.CardSizeT.SIZE_195_293, 1, callback: picture => second.Add(picture!.Name));
        Assert.Equal("DefaultPack/Card/195_293/default", Shown);
        Stage.WaitFor(() => second.Count > 0);
        Let("card/card_s2_1.brix");
        Stage.Step(0.2f);

        Assert.Equal(["DefaultPack/Card/195_293/default"], first);
        Assert.Equal(["card_s2_2"], second);
    }

    [Fact]
    public void APictureThatCantBeHadHarmsNoOtherAndIsTriedAgain()
    {
        ServePicture("misc/tree.brix");
        cell.SetMiscRes("flower");
        Stage.Step(0.2f);
        Assert.Null(Shown);

        // Only a request that hides the cell shows it again.
        cell.SetMiscRes("tree", needActive: true);
        Stage.WaitFor(cell.IsLoaded);
        Assert.Null(Shown);
        cell.SetMiscRes("tree");
        Stage.WaitFor(() => Shown == "tree");

        cell.SetMiscRes("flower", needActive: true);
        Stage.Step(0.2f);
        ServePicture("misc/flower.brix");
        cell.Reload();
        Stage.WaitFor(() => Shown == "flower");
    }

    [Fact]
    public void AFoiledCardHasOneShineAndAPlainOneNone()
    {
        ServePicture("card/card_s1_1.brix");
        new ViewObject("Panel", World.Root).Add<Panel>();
        for (int i = 0; i < 2; i++)
        {
            cell.SetCardRes("1", Card.CardSizeT.SIZE_126_126, 1, bFio: true, delayFoil: 200);
            Stage.Step(0.5f);
        }

        Assert.Single(cell.Object.Parent!.GetAll<FoilCoverEffect>());

        // The card changes before its shine begins.
        cell.SetCardRes("1", Card.CardSizeT.SIZE_126_126, 1, bFio: true, delayFoil: 200);
        cell.SetCardRes("1", Card.CardSizeT.SIZE_126_126, 1);
        Stage.Step(0.5f);
        Assert.Empty(cell.Object.Parent!.GetAll<FoilCoverEffect>());
    }

    [Fact]
    public void AQuestShowsAPlainPlaceUntilItsOwnWasDownloadedOnce()
    {
        ServePicture("quest/quest_plains_1.brix");
        ServePicture("quest/quest_7.brix");
        cell.SetQuestRes("7", 3);
        Stage.WaitFor(() => Asked.Count == 2 && Shown != null);
        Stage.Step(0.2f);
        Assert.Equal("quest_plains_1", Shown);
    }

    [Fact]
    public void ABackgroundIsDroppedOnceTheRootWantsAnother()
    {
        ServePicture("misc/bg_lake.brix");
        MainContainer.lastBGPath = "Bg_Lake";
        cell.SetMainBackgroundRes("Bg_Lake");
        Stage.WaitFor(() => Shown == "bg_lake");

        cell.SetLocalTexture((Texture?)null);
        cell.SetMainBackgroundRes("Bg_Lake");
        Assert.Equal("bg_lake", Shown);
        cell.SetLocalTexture((Texture?)null);
        MainContainer.lastBGPath = "Bg/bg_deck";
        cell.SetMainBackgroundRes("Bg_Lake");
        Assert.Null(Shown);
    }

    [Fact]
    public void GreyKeepsThePicture()
    {
        cell.SetLocalTexture("icon_gem");
        cell.SetGray(true);
        var grey = cell.texture!.Material;
        cell.SetGray(true);
        Assert.Same(grey, cell.texture.Material);
        Assert.Equal((true, "icon_gem"), (grey!.IsGray, Shown));
        cell.SetGray(false);
        Assert.Equal((false, "icon_gem"), (cell.texture.Material!.IsGray, Shown));
    }

    [Fact]
    public void APictureStaysOnScreenWhenItsPoolNeedsTheRoom()
    {
        new ViewObject("Camera", World.Root).Add<Camera>();
        var second = new ViewObject("Second", World.Root);
        second.Add<Picture>();
        ServePicture("boss/boss_1.brix");
        ServePicture("boss/boss_2.brix");

        // There is room for one boss.
        var first = ShowBoss(cell, "1");
        Stage.Picture().Dispose();
        Assert.True(first.IsLoaded);
        var other = ShowBoss(second.Add<OTA_Texture>(), "2");
        Assert.False(first.IsLoaded);
        Stage.Picture().Dispose();
        Assert.Equal((true, true), (first.IsLoaded, other.IsLoaded));

        Texture ShowBoss(OTA_Texture where, string id)
        {
            where.SetBossRes(id, 1, AssetPoolId.BOSS);
            Stage.WaitFor(() => where.texture!.Texture?.Name == "boss_" + id);
            return where.texture!.Texture!;
        }
    }

    private void Ask(string kind)
    {
        switch (kind)
        {
            case "card":
                cell.SetCardRes("1", Card.CardSizeT.SIZE_126_126, 1);
                break;
            case "misc":
                cell.SetMiscRes("tree");
                break;
            case "boss":
                cell.SetBossRes("1");
                break;
            case "npc":
                cell.SetNpcRes("1", 1);
                break;
            case "combo":
                cell.SetComboIcon("1");
                break;
        }
    }
}
