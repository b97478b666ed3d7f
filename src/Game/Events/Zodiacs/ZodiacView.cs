namespace Game.Events.Zodiacs;

[StartupView(135, ApplicationFacade.MODULE_ZODIAC)]
public sealed class ZodiacView : Component
{
    public Label title = null!;
    public ViewObject transRoot = null!;

    /// <summary>The layout of each constellation, by its number.</summary>
    public ZodiacGraph[] prefabGraphs = [];

    public ZodiacNode prefabNode = null!;

    private readonly Dictionary<int, ZodiacGraph> dicGraphs = [];
    private readonly List<ZodiacNode> listNodes = [];

    public int GraphCount => prefabGraphs.Length;

    public void SetContent(ZodiacInfo sign)
    {
        if (sign.id < 1 || sign.id > GraphCount)
            return;

        string id = Utils.IntToString(sign.id);
        title.Text = DataStr.getString("constellation.name." + id);
        foreach (var other in dicGraphs.Values)
            other.SetActive(false);
        if (!dicGraphs.TryGetValue(sign.id, out var graph))
            dicGraphs[sign.id] = graph = Utils.AddChild(transRoot, prefabGraphs[sign.id - 1]);
        graph.SetActive(true);
        graph.otaBackground.SetMiscRes("zodiac_graph_" + id, needActive: true);

        listNodes.ForEach(node => node.SetActive(false));
        for (int i = 0; i < Math.Min(graph.references.Length, sign.star.Length); i++)
        {
            if (i == listNodes.Count)
                listNodes.Add(Utils.AddChild(transRoot, prefabNode));
            listNodes[i].SetActive(true);
            listNodes[i].SetContent(graph.references[i], sign.star[i]);
        }
    }

    private void OnClickHomeBtn() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
