using System.Numerics;

namespace Tools.Bench;

/// <summary>
/// How many times longer a frame takes while a list of 10,000 entries scrolls than with 20 entries. Also prints both times.
/// </summary>
internal sealed class LongListFrame : Figure
{
    private const int Long = 10_000;
    private const int Short = 20;
    private const int Rows = 16;
    private const int RowHeight = 60;
    private const int Step = 30;
    private const int Frames = 400;

    public override string Name => "list_10k_ratio";

    public override string Unit => "times";

    public override double? Most => 1.2;

    public override double Measure()
    {
        Pictures.Source = new BenchPictures();
        using var stage = new Stage();
        var tenThousand = Build(stage.Corner, Long);
        var twenty = Build(stage.Corner, Short);
        var slow = new Samples();
        var quick = new Samples();
        for (int i = 0; i < Frames; i++)
        {
            // In turns, so that a busy machine slows both.
            Measure(stage, tenThousand, twenty, slow, i);
            Measure(stage, twenty, tenThousand, quick, i);
        }

        Print("list_20_frame", quick.Median);
        Print("list_10k_frame", slow.Median);
        return slow.Median / quick.Median;
    }

    private static void Print(string name, double milliseconds) => Console.WriteLine(FormattableString.Invariant($"{name} {milliseconds:0.###} ms"));

    private static void Measure(Stage stage, RecyclingList list, RecyclingList other, Samples samples, int frame)
    {
        other.draggablePages!.SetActive(false);
        list.draggablePages!.SetActive(true);
        stage.Frame();
        // Down and up again, as far as the short list reaches.
        int way = Short * RowHeight - Screen.Height;
        bool isDown = frame * Step / way % 2 == 0;
        samples.Time(() =>
        {
            list.draggablePages.MoveRelative(new Vector3(0, isDown ? Step : -Step, 0));
            stage.Frame();
        });
    }

    private static RecyclingList Build(ViewObject corner, int count)
    {
        var panel = new ViewObject("Panel", corner).Add<ScrollPanel>();
        panel.Clip = ClipKind.Hard;
        panel.ClipRange = new Vector4(Screen.Width / 2f, -Screen.Height / 2f, Screen.Width, Screen.Height);
        var list = new ViewObject("List", panel.Object).Add<RecyclingList>();
        list.childeCountInScreen = Screen.Height / RowHeight;
        list.itemSize = RowHeight;
        for (int i = 0; i < Rows; i++)
            Fill(MakeRow(list.Object, i), i);
        list.OnItemMoved = Fill;
        list.SetItemListAsSelfChildren(true);
        list.SetMaxCount(count);
        // From its middle, where there are elements on both sides.
        panel.MoveRelative(new Vector3(0, count / 2 * RowHeight - Screen.Height / 2 - (Short * RowHeight - Screen.Height) / 2, 0));
        return list;
    }

    private static ViewObject MakeRow(ViewObject list, int index)
    {
        var row = new ViewObject("Row", list) { LocalPosition = new Vector3(0, -index * RowHeight, 0) };
        Stage.Add<Sprite>(row, 0, 0, Screen.Width, RowHeight - 4).SpriteName = "row";
        Stage.Add<Sprite>(row, 10, 6, 48, 48).SpriteName = "stone";
        Stage.Add<Label>(row, 80, 10, 20, 20);
        Stage.Add<Label>(row, 500, 10, 20, 20);
        return row;
    }

    private static void Fill(ViewObject row, int index)
    {
        foreach (var label in row.GetAll<Label>())
            label.Text = $"Entry {index + 1}";
    }
}
