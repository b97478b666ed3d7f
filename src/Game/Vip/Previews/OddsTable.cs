namespace Game.Vip.Previews;

/// <summary>A small table out of a text: a line for each row, with tabs between the cells. The first cell of a row names it.</summary>
public class OddsTable : Component
{
    private const float LineHeight = 27;
    private const float NamesWidth = 150;
    private const float CellsWidth = 570;

    public ViewObject cells = null!;

    /// <summary>The first cell of a row.</summary>
    public Label rowName = null!;

    /// <summary>A cell of the first row.</summary>
    public Label heading = null!;

    public Label value = null!;

    public void SetContent(string text)
    {
        cells.DestroyChildren();
        string[] lines = text.Split('\n');
        for (int row = 0; row < lines.Length; row++)
        {
            string[] texts = lines[row].Split('\t');
            float width = CellsWidth / Math.Max(1, texts.Length - 1);
            float y = ((lines.Length - 1) / 2f - row) * LineHeight;
            Write(rowName, texts[0], x: 0, y);
            for (int column = 1; column < texts.Length; column++)
                Write(row == 0 ? heading : value, texts[column], NamesWidth + (column - 0.5f) * width, y);
        }
    }

    private void Write(Label template, string text, float x, float y)
    {
        Label cell = template.Copy(cells, new Vector3(x, y, 0));
        cell.LocalScale = template.LocalScale;
        cell.Text = text;
    }
}
