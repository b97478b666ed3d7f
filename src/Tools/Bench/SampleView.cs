namespace Tools.Bench;

/// <summary>A view of 100 objects as the game has them: rows with a picture, a button, labels and a panel around.</summary>
internal static class SampleView
{
    private const int Rows = 16;

    public static ViewObject Build(ViewObject? parent)
    {
        var view = new ViewObject("View", parent);
        view.Add<Panel>();
        for (int i = 0; i < Rows; i++)
        {
            var row = new ViewObject("Row", view);
            row.Add<RowButton>().Icon = Stage.Add<Sprite>(row, 0, i * 40, 40, 40);
            Stage.Add<Sprite>(row, 0, i * 40, 400, 40).Kind = SpriteKind.Sliced;
            Stage.Add<Picture>(row, 50, i * 40, 40, 40).Path = "stone";
            Stage.Add<Label>(row, 100, i * 40, 20, 20).Text = "Row";
            Stage.Add<Label>(row, 300, i * 40, 20, 20).Text = "Price";
        }

        for (int i = 0; i < 3; i++)
            Stage.Add<Sprite>(view, 0, i * 10, 800, 4).SpriteName = "line";
        return view;
    }

    /// <summary>Has settings of every common kind, steps each frame and follows a value, as game code does.</summary>
    private sealed class RowButton : Component
    {
        public Sprite? Icon;
        public string Caption = "Open";
        public int[] Prices = [1, 2, 3];
        public List<string> Names = ["a", "b"];
        public float Delay = 0.5f;
        public Color Ink = Color.White;
        private int frames;

        protected override void Created() => Follow(() => Prices[0], static _ => { });

        protected override void Frame() => frames++;
    }
}
