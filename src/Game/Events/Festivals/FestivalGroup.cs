namespace Game.Events.Festivals;

/// <summary>The tiles of one round: large while it is played, small before and after.</summary>
public sealed class FestivalGroup : Component
{
    public const float AC_DURATION = 0.55f;

    public FestivalItem itemPrefab = null!;
    public float normalSize = 1;
    public float normalInterval = 130;
    public float smallSize = 0.48f;
    public float smallInterval = 62;
    public int count = 3;

    private FestivalItem[] items = [];

    public void SetContentSmall(int[]? states) => SetContent(states, smallSize, smallInterval, canBeTapped: false);

    public void SetContentNormal(int[]? states) => SetContent(states, normalSize, normalInterval, canBeTapped: true);

    /// <param name="select">The tile that turns first, from 1.</param>
    public void Flip(int[]? states, int select)
    {
        foreach (var item in items)
        {
            item.CanBeTapped = false;
            item.Flip(StateOf(item, states, FestivalItemState.Miss), delay: item.index != select);
        }
    }

    public void MoveToDes(Vector3 place) => Move(place).OnDone(Object.Destroy);

    public void MoveToSmall(Vector3 place) => Move(place, smallSize, smallInterval);

    public void MoveToNor(Vector3 place) =>
        Move(place, normalSize, normalInterval).OnDone(() => Array.ForEach(items, item => item.CanBeTapped = true));

    protected override void Created() => items = [.. Enumerable.Range(1, count).Select(index =>
    {
        var item = itemPrefab.Copy(Object);
        item.index = index;
        return item;
    })];

    private static FestivalItemState StateOf(FestivalItem item, int[]? states, FestivalItemState otherwise) =>
        item.index <= states?.Length ? (FestivalItemState)states[item.index - 1] : otherwise;

    private void SetContent(int[]? states, float size, float interval, bool canBeTapped)
    {
        foreach (var item in items)
        {
            item.LocalPosition = PlaceOf(item, interval);
            item.LocalScale = new Vector3(size, size, 1);
            item.CanBeTapped = canBeTapped;
            item.SetContent(StateOf(item, states, FestivalItemState.Front));
        }
    }

    private Tween Move(Vector3 place) => Tween.Move(Object, place, AC_DURATION).Ease(Ease.Linear);

    private Tween Move(Vector3 place, float size, float interval)
    {
        foreach (var item in items)
        {
            item.MoveTo(PlaceOf(item, interval));
            item.ScaleTo(new Vector3(size, size, 1));
        }

        return Move(place);
    }

    private Vector3 PlaceOf(FestivalItem item, float interval) => new(interval * (item.index - (count + 1) / 2f), 0, 0);
}
