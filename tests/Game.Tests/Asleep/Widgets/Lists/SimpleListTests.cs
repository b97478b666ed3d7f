using System.Numerics;
using Game.Tests.Ui;

namespace Game.Tests.Asleep.Widgets.Lists;

public sealed class SimpleListTests : UiTest
{
    private SimpleList list = null!;

    [Fact]
    public void TheWindowIsFilledWhereverItIs()
    {
        ShowList(columns: 2, count: 1001);
        Assert.Equal(Enumerable.Range(1, 4), Numbers());

        foreach (int step in new[] { 130, 130, 5000, -60, -170, -9000, 60_000 })
        {
            list.MoveRelative(new Vector3(0, step, 0));
            list.dragPanel.RestrictWithinBounds(instant: true);
            int first = (int)(list.dragPanel.LocalPosition.Y / 100) * 2 + 1;
            int end = (int)MathF.Ceiling((list.dragPanel.LocalPosition.Y + 200) / 100) * 2 + 1;
            Assert.Equal(Enumerable.Range(first, Math.Min(end, 1002) - first), Numbers());
        }

        Assert.True(list.grid.Object.Children.Count <= 8);
    }

    [Fact]
    public void TheEndIsToldEachTimeItComesIntoView()
    {
        ShowList(columns: 1, count: 10);
        int told = 0;
        list.onEndHandler += (_, _) => told++;

        foreach (int step in new[] { 500, 300, 5, -400, 400 })
            list.MoveRelative(new Vector3(0, step, 0));

        Assert.Equal(2, told);
    }

    [Fact]
    public void CheckedElementsAreRemembered()
    {
        ShowList(columns: 1, count: 50);
        list.EnterEditMode();

        Host.Tap("1");
        Host.Tap("2");
        Host.Tap("1");
        list.MoveRelative(new Vector3(0, 2000, 0));

        Assert.Equal([2], list.EditedData);
        Assert.DoesNotContain(list.VisibleItems, item => item.IsChecked);
        list.QuitEditMode();
        Assert.Empty(list.EditedData);
    }

    private void ShowList(int columns, int count)
    {
        list = Show<SimpleList>($"""
            <SimpleList size="200 200" itemTemplate="view:Gallery/SampleNumber">
              <scroll size="100%"><Grid anchor="TopLeft" cellWidth="100" cellHeight="100" maxPerLine="{columns}"/></scroll>
            </SimpleList>
            """);
        list.Data = [.. Enumerable.Range(1, count).Cast<object>()];
    }

    private IEnumerable<int> Numbers() => list.VisibleItems.Select(item => (int)item.Data!);
}
