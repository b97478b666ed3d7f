namespace Game.Tests.Inventory.Cells;

public sealed class RewardCellTests : ClientTest
{
    [Fact]
    public void ACellKeepsNothingOfWhatItShowedBefore()
    {
        var cell = Make<CommonReward>();
        int Stars() => cell.starts.Count(star => star.Active);

        // The downloaded icon is still on its way when the next reward comes.
        cell.SetContentCustomly(GDS_TYPE.T_ITEM, 10080, 5);
        cell.SetContentCustomly(GDS_TYPE.T_CARD, 15, 2);
        Assert.Equal((true, "x2", GDSProxy.Instance.gds_GetCardOriginalStar(15)), (cell.IsCard, cell.number!.Text, Stars()));

        cell.SetContent(new EquipmentData { id = 18001, level = 3 });
        Assert.Equal((false, "Lv 3", 3), (cell.IsCard, cell.number.Text, Stars()));

        cell.SetContentCustomly(GDS_TYPE.T_ITEM, 2, 3);
        Game.Step(1);
        Assert.Same(Resources.Texture("Item/2"), cell.ota_icon!.texture!.Texture);
        Assert.Equal((true, 0), (cell.ota_icon.Object.Active, Stars()));

        cell.Remove(1);
        Assert.Equal(("x2", 2), (cell.number.Text, cell.Data!.extra!.count));
        cell.Remove(2);
        Assert.Equal((null, "", false), (cell.Data, cell.number.Text, cell.ota_icon.Object.Active));
    }

    [Theory]
    [InlineData("1_1:1", 0, "0,0")]
    [InlineData("1_1:1,1_2:1", 0, "-60,0 60,0")]
    [InlineData("1_1:1,1_2:1,1_3:1", 0, "-120,0 0,0 120,0")]
    [InlineData("1_1:1,1_2:1,1_3:1", 2, "-60,0 60,0 0,-120")]
    public void AStripCentresEachLine(string rewards, int perLine, string places)
    {
        var strip = Make<RewardDetailsView>().rewardRoot;
        strip.perLine = perLine;
        strip.SetRewards(RewardEntries.Of("3_4:1,3_5:1,3_6:1,1_4:1"));
        strip.SetReward(new WatchAdInfoVO { rewards = rewards });

        Assert.Equal(places, string.Join(' ', strip.Object.GetAll<CommonReward>()
            .Select(cell => $"{(int)cell.LocalPosition.X},{(int)cell.LocalPosition.Y}")));
    }

    [Fact]
    public void TheMaterialSliderStaysBetweenWhatIsReachedAndWhatIsOwned()
    {
        var slider = Make<ProgressItem>();
        int used = -1;
        slider.onUpdateHandler = count => used = count;
        slider.InitContent(reached: 3, target: 10, owned: 4);

        foreach ((float dragged, float rests, int uses) in (ReadOnlySpan<(float, float, int)>)[(0.9f, 0.7f, 4), (0.2f, 0.3f, 0), (0.58f, 0.58f, 3)])
        {
            slider.sliProgress.Value = dragged;
            Assert.Equal((rests, uses, Utils.IntToString(4 - uses)), (slider.sliProgress.Value, used, slider.itemCountLabel.Text));
        }

        Assert.Equal("Progress [00FF00]6[-]/10", slider.progressLabel.Text);
    }

    private T Make<T>() where T : Component
    {
        GoHome();
        return MainContainer.instance!.AddView("Views/" + typeof(T).Name)!.Get<T>()!;
    }
}
