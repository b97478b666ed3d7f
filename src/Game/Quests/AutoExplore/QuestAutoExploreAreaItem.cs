namespace Game.Quests.AutoExplore;

public sealed class QuestAutoExploreAreaItem : Component
{
    /// <summary>All that is drawn. It moves, while the row keeps its place.</summary>
    public ViewObject face = null!;

    public Sprite spr_area = null!;
    public Label lab_name = null!;
    public ViewObject go_lock = null!;

    [SetByCode] public Action? OnAreaItemClick;

    public void SetContent(MapItemVO area)
    {
        spr_area.SpriteName = area.id ?? "";
        lab_name.Text = QuestIds.NameOf(area.id);
        go_lock.Active = area.IsLocked;
    }

    private void OnClick() => OnAreaItemClick?.Invoke();
}
