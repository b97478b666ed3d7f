namespace Game.Base;

public static partial class Utils
{
    public static void SetLabel(Label? lb, object? ctx)
    {
        if (lb.IsAlive())
            lb.Text = Numerals.Write(ctx);
    }

    /// <summary>Shows a built-in picture, or none when there is none at that path.</summary>
    public static void SetTexture(Picture? ut, string? path, bool topLeft = true, bool makePixelPerfect = true) =>
        SetFixedTexture(ut, string.IsNullOrEmpty(path) ? null : Resources.Texture(path), topLeft, makePixelPerfect);

    public static void SetFixedTexture(Picture? ut, Texture? mTex, bool topLeft = true, bool makePixelPerfect = true)
    {
        if (!ut.IsAlive())
            return;
        if (mTex == null)
        {
            ut.Material = null;
            return;
        }

        ut.Material ??= Material.Find(Material.Tinted);
        ut.Texture = mTex;
        if (makePixelPerfect)
            ut.MakePixelPerfect();
        if (topLeft)
            ut.Pivot = Pivot.TopLeft;
    }

    /// <summary>Fades every widget that is active at and below an object.</summary>
    public static void SetAlpha(ViewObject go, float v)
    {
        foreach (var widget in go.GetAll<Widget>())
            widget.Alpha = v;
    }

    /// <summary>A copy of a template below a parent.</summary>
    public static T AddChild<T>(ViewObject parent, T template, bool keepsPosition = false) where T : Component =>
        template.Copy(parent, keepsPosition ? template.LocalPosition : default);

    /// <summary>Shows an item for each piece of data; items are made when they are needed and kept hidden when not.</summary>
    public static void SetListContent<TItem, TData>(
        TItem template, ViewObject parent, List<TItem> itemList, IReadOnlyList<TData>? dataList, Action<int, TItem, TData> setContentFunc)
        where TItem : Component
    {
        int count = dataList?.Count ?? 0;
        while (itemList.Count < count)
            itemList.Add(AddChild(parent, template));
        for (int i = 0; i < itemList.Count; i++)
        {
            itemList[i].SetActive(i < count);
            if (i < count)
                setContentFunc(i, itemList[i], dataList![i]);
        }
    }
}
