using System.Collections;

namespace Game.Ui.Lists;

/// <summary>
/// A list of any length that is drawn with a few rows. It follows the panel around it, moves rows that left the window to
/// where new elements come in, and tells the screen, which keeps the data and fills the rows.
/// </summary>
public sealed class RecyclingList : Component, ISetByPlayer
{
    private const int RowsMadeInAFrame = 3;

    /// <summary>Virtual pixels a frame on the way to an element, and on the last part of it.</summary>
    private const int speed = 50;
    private const int LastSpeed = speed / 5;
    private const float LastPart = 200f;

    /// <summary>The player can't drag on the way: one that would take more frames than this goes faster.</summary>
    private const int LongestWay = 150;

    /// <summary>By default the nearest one around the list.</summary>
    public ScrollPanel? draggablePages;

    /// <summary>Shows the place in the whole list. The panel's own bar would know only the rows that are there.</summary>
    public ScrollBar? mScrollBar;

    /// <summary>This many rows fill the window, one that is cut off included. There should be at least one row more.</summary>
    public int childeCountInScreen = 1;

    /// <summary>Goes back to the first element whenever the panel's position is reset.</summary>
    public bool selfReposition = true;

    /// <summary>A row was made by <see cref="InitItem"/>.</summary>
    public Action<ViewObject>? OnItemCreate;

    /// <summary>All rows were made.</summary>
    public Action? OnItemCreateDone;

    /// <summary>A row now stands for the element of this index.</summary>
    public Action<ViewObject, int>? OnItemMoved;

    // An element's row is always the same one: that of its index modulo their number.
    private readonly List<ViewObject> rows = [];
    private readonly List<ViewObject> mChildes = [];
    private readonly List<int> list_positions = [];
    private Table? table;
    private Routine? way;

    /// <summary>The rows that are being made. It waits while the list is hidden.</summary>
    private IEnumerator? making;

    private float childBeginPos;
    private float targetBeginPos;
    private int maxCount;
    private int curIndex;
    private int curMin;

    /// <summary>By how much the last element grew, after which there is none to move.</summary>
    private int lastGrowth;

    private bool isInit;
    private bool isOnTheWay;

    /// <summary>From one element to the next; measured at the first row unless it is set.</summary>
    public float itemSize { get; set; }

    /// <summary>Added to a measured size.</summary>
    public float itemSpace { get; set; }

    /// <summary>Filling the list anew shows its first rows. At the end it returns to those that the player was looking at.</summary>
    [SetByCode, NotCopied]
    public bool IsHeld
    {
        set
        {
            if (!value)
                Follow();
        }
    }

    /// <summary>The rows from top to bottom.</summary>
    public IReadOnlyList<ViewObject> ItemList => mChildes;

    private ScrollPanel Panel => draggablePages ??= GetInParents<ScrollPanel>()
        ?? throw new InvalidOperationException($"{this} has no panel around it");

    private float Scrolled => Panel.LocalPosition.Y - targetBeginPos;

    private float End => Math.Max(0, Length - Panel.ClipSize.Y);

    /// <summary>From the top of the first element to the bottom of the last one.</summary>
    private float Length => list_positions.Count == 0 ? 0 : list_positions[^1] + itemSize + lastGrowth;

    /// <summary>Makes the rows over several frames, while the list is shown.</summary>
    public void InitItem(ViewObject template, int count) => StartRoutine(making = MakeRows(template, count));

    /// <summary>Takes the objects below the list as its rows.</summary>
    public void SetItemListAsSelfChildren(bool needInit)
    {
        rows.Clear();
        rows.AddRange(Object.Children);
        SortRows();
        if (needInit)
            InitData();
    }

    /// <summary>Begins anew with the rows that are there.</summary>
    public void InitData()
    {
        if (rows.Count == 0)
            return;
        if (!isInit)
        {
            childBeginPos = rows[0].LocalPosition.Y;
            targetBeginPos = Panel.LocalPosition.Y;
        }

        if (itemSize == 0)
            itemSize = Bounds.Of(rows[0]).Height + (table?.Padding.Y * 2 ?? 0) + itemSpace;
        list_positions.Clear();
        ResizePositionsList();
        isInit = true;
        GoToStart();
    }

    /// <summary>
    /// Sets the number of elements. The screen fills the rows that it shows already; rows without an element are hidden.
    /// </summary>
    public void SetMaxCount(int count)
    {
        bool isShorter = count < maxCount;
        maxCount = Math.Max(0, count);
        Panel.enableDrag = true;
        if (!isInit)
            return;
        ResizePositionsList();
        ShowUsedRows();
        if (maxCount == 0)
            GoToStart();
        Follow();
        if (isShorter)
            Panel.RestrictWithinBounds(instant: true);
        ResetScrollBar();
        UpdateScrollBar();
    }

    /// <summary>Moves all elements after this one, for one that grew or shrank. The rows on the screen stay where they are.</summary>
    public void SetItemOffset(int index, int offset)
    {
        for (int i = index + 1; i < list_positions.Count; i++)
            list_positions[i] += offset;
        if (index == list_positions.Count - 1)
            lastGrowth += offset;
        UpdateScrollBar();
    }

    /// <summary>The element at the window's top.</summary>
    public int GetCurIndex() => curIndex;

    public bool IsTheTop() => curIndex < 1;

    public bool IsTheBottom() => curIndex >= maxCount - childeCountInScreen;

    /// <summary>Scrolls until an element is at the window's top, or the list at its end. The player can't drag meanwhile.</summary>
    public void GotoIndex(int index)
    {
        if (list_positions.Count == 0)
            return;
        way?.Stop();
        Unlock();
        Panel.resetPosition = false;
        Panel.StopSpring();
        Panel.momentum = Vector3.Zero;
        way = StartRoutine(GoTo(list_positions[Math.Clamp(index, 0, list_positions.Count - 1)]));
    }

    /// <summary>
    /// Resets the panel's position. With the rows sorted anew the list is at its start when this returns, and the first
    /// rows wait to be filled.
    /// </summary>
    public void ResetPosition(bool needRrsortChilde)
    {
        if (!isInit)
            return;
        Panel.resetPosition = true;
        if (!needRrsortChilde)
            return;
        SetItemListAsSelfChildren(false);
        GoToStart();
    }

    /// <summary>Sizes the scroll bar for the number of elements and sets it to the start.</summary>
    public void ResetScrollBar()
    {
        if (!mScrollBar.IsAlive())
            return;
        float seen = maxCount < 1 ? 1 : childeCountInScreen / (float)maxCount;
        mScrollBar.Size = seen;
        mScrollBar.Alpha = seen >= 1 ? 0 : 1;
        mScrollBar.Value = 0;
    }

    public void UpdateScrollBar()
    {
        // A held bar leads, it doesn't follow.
        if (mScrollBar is { IsPressed: false } && mScrollBar.IsAlive() && End > 0)
            mScrollBar.Value = Scrolled / End;
    }

    /// <summary>This component of every row, from top to bottom; null before there are rows.</summary>
    public T[]? GetItemListComponents<T>() where T : class => rows.Count == 0 ? null : [.. mChildes.Select(row => row.Get<T>()!)];

    protected override void Created()
    {
        table = Get<Table>();
        if (table != null)
            table.Repositioned += FollowTable;
    }

    protected override void Enabled()
    {
        Panel.OnMovingEvent += OnMove;
        Panel.OnReposition += OnDragPanelReposition;
        Panel.WholeList = Whole;
        if (mScrollBar.IsAlive())
        {
            mScrollBar.Changed += FollowBar;
            mScrollBar.Scrolled += Panel.Scroll;
        }

        Follow();
        if (making != null)
            StartRoutine(making);
    }

    protected override void Disabled()
    {
        Panel.OnMovingEvent -= OnMove;
        Panel.OnReposition -= OnDragPanelReposition;
        Panel.WholeList = null;
        if (mScrollBar.IsAlive())
        {
            mScrollBar.Changed -= FollowBar;
            mScrollBar.Scrolled -= Panel.Scroll;
        }

        // The way to an element ends here too, and must not leave the panel locked.
        if (isOnTheWay)
            Unlock();
    }

    private void OnMove(Vector3 step) => Follow();

    private void OnDragPanelReposition(object? sender, EventArgs e)
    {
        if (selfReposition && isInit && maxCount > 0)
            GotoIndex(0);
    }

    private void FollowBar(ScrollBar bar)
    {
        if (!isInit || !bar.IsPressed)
            return;
        Panel.StopSpring();
        Panel.momentum = Vector3.Zero;
        Panel.MoveRelative(new Vector3(0, End * bar.Value - Scrolled, 0));
    }

    // The table says where the list begins; only the list knows which rows stand for which elements.
    private void FollowTable()
    {
        if (!isInit || !rows[0].Active)
            return;
        childBeginPos = rows[0].LocalPosition.Y;
        PlaceRows();
    }

    private IEnumerator MakeRows(ViewObject template, int count)
    {
        yield return null;
        var made = new List<ViewObject>(count);
        while (made.Count < count)
        {
            var row = template.Copy(Object);
            var box = Bounds.Of(row, hiddenToo: true);
            // The list begins at its own place, wherever a row's origin is.
            row.LocalPosition = new Vector3(0, box.IsEmpty ? 0 : -box.Top, 0);
            DragsPanel.AddTo(row);
            made.Add(row);
            OnItemCreate?.Invoke(row);
            if (made.Count % RowsMadeInAFrame == 0)
                yield return null;
        }

        yield return null;
        making = null;
        rows.Clear();
        rows.AddRange(made);
        SortRows();
        InitData();
        SetMaxCount(maxCount);
        yield return null;
        if (table != null)
            table.repositionNow = true;
        OnItemCreateDone?.Invoke();
    }

    private IEnumerator GoTo(float offset)
    {
        if (MathF.Abs(offset - Scrolled) <= 1)
            yield break;
        isOnTheWay = true;
        Panel.enableDrag = false;
        float fast = MathF.Max(speed, MathF.Abs(offset - Scrolled) / LongestWay);
        while (offset - Scrolled is var left && MathF.Abs(left) > 0.01f)
        {
            float step = MathF.Min(MathF.Abs(left), MathF.Abs(left) > LastPart ? fast : LastSpeed);
            Panel.MoveRelative(new Vector3(0, left > 0 ? step : -step, 0));
            bool isAtEnd = left > 0 ? curMin + rows.Count >= maxCount : curMin == 0;
            if (isAtEnd && Panel.RestrictWithinBounds(instant: true))
                break;
            yield return null;
        }

        Unlock();
    }

    private void Unlock()
    {
        isOnTheWay = false;
        Panel.enableDrag = true;
    }

    private void ResizePositionsList()
    {
        if (maxCount != list_positions.Count)
            lastGrowth = 0;
        if (maxCount < list_positions.Count)
            list_positions.RemoveRange(maxCount, list_positions.Count - maxCount);
        for (int i = list_positions.Count; i < maxCount; i++)
            list_positions.Add((int)(itemSize * i));
    }

    // Tells nobody: whoever goes to the start fills the first rows.
    private void GoToStart()
    {
        curIndex = curMin = 0;
        SortRows();
        ShowUsedRows();
        PlaceRows();
        if (Scrolled != 0)
            Panel.MoveRelative(new Vector3(0, -Scrolled, 0));
        ResetScrollBar();
    }

    /// <summary>Brings the rows to where the window is, however far it went.</summary>
    private void Follow()
    {
        if (!isInit || list_positions.Count == 0)
            return;
        curIndex = IndexAt(Scrolled);
        // As many rows wait above the window as below it.
        int last = IndexAt(Scrolled + Panel.ClipSize.Y);
        int first = Math.Clamp((curIndex + last + 1 - rows.Count) / 2, 0, Math.Max(0, maxCount - rows.Count));
        if (first != curMin)
            MoveRows(first);
        UpdateScrollBar();
    }

    /// <summary>The box around all elements in the panel's space, as if each had its row.</summary>
    private Box2 Whole()
    {
        var box = Bounds.Of(Object, Panel.Object);
        if (box.IsEmpty || list_positions.Count == 0)
            return box;
        float top = box.Top + list_positions[curMin];
        bool isEnd = curMin + rows.Count >= maxCount;
        return box with { Top = top, Bottom = isEnd ? box.Bottom : top - Length };
    }

    private int IndexAt(float offset)
    {
        int found = list_positions.BinarySearch((int)MathF.Floor(offset + 0.5f));
        return Math.Max(0, found >= 0 ? found : ~found - 1);
    }

    private void MoveRows(int first)
    {
        int before = curMin;
        curMin = first;
        SortRows();
        if (first > before)
        {
            for (int i = Math.Max(first, before + rows.Count); i < first + rows.Count; i++)
                MoveItem(i);
        }
        else
        {
            for (int i = Math.Min(before, first + rows.Count) - 1; i >= first; i--)
                MoveItem(i);
        }

        Panel.InvalidateBounds();
    }

    private void MoveItem(int index)
    {
        var row = rows[index % rows.Count];
        row.Active = index < maxCount;
        if (!row.Active)
            return;
        Place(row, index);
        OnItemMoved?.Invoke(row, index);
    }

    private void SortRows()
    {
        mChildes.Clear();
        for (int i = 0; i < rows.Count; i++)
            mChildes.Add(rows[(curMin + i) % rows.Count]);
    }

    private void ShowUsedRows()
    {
        for (int i = 0; i < mChildes.Count; i++)
            mChildes[i].Active = curMin + i < maxCount;
    }

    private void PlaceRows()
    {
        for (int i = 0; i < mChildes.Count && curMin + i < maxCount; i++)
            Place(mChildes[i], curMin + i);
        Panel.InvalidateBounds();
    }

    private void Place(ViewObject row, int index) =>
        row.LocalPosition = row.LocalPosition with { Y = childBeginPos - list_positions[index] };
}
