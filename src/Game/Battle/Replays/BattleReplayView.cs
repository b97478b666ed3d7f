using System.Collections;

namespace Game.Battle.Replays;

/// <summary>The slots for replays. New names are sent when the list is closed.</summary>
[StartupView(144, ApplicationFacade.MODULE_BATTLE_REPLAY, KeepsDepth = true)]
public sealed class BattleReplayView : Component
{
    private const float RowHeight = 125;
    private const int LastRowInSight = 2;
    private const float AfterSave = 0.3f;

    public BattleReplayItem itemTemplate = null!;
    public ScrollPanel dragPanel = null!;
    public ViewObject itemRoot = null!;
    public PictureButton btnReplay = null!;
    public PictureButton btnRemove = null!;
    public Label labelInfo = null!;

    // What is shown for watching, and for saving.
    public List<ViewObject> norObjs = [];
    public List<ViewObject> saveObjs = [];

    private readonly List<BattleReplayItem> mItems = [];
    private BattleReplayItem? mSelect;
    private GetBattleReplayListVO mData = new();

    private static BattleReplayProxy Replays => ProxyManager.GetProxy<BattleReplayProxy>()!;

    private Dictionary<int, string> NewNames =>
        mItems.Where(static row => row.Rename != null).ToDictionary(static row => row.data.index, static row => row.Rename!);

    public void SetContent(GetBattleReplayListVO list)
    {
        mData = list;
        ShowMode(list.editMode);
        while (mItems.Count > Math.Max(list.maxCount, 0))
        {
            mItems[^1].Object.DestroyNow();
            mItems.RemoveAt(mItems.Count - 1);
        }

        for (int slot = 0; slot < list.maxCount; slot++)
        {
            if (slot == mItems.Count)
                mItems.Add(itemTemplate.Copy(itemRoot, new Vector3(0, -RowHeight * slot, 0)));
            mItems[slot].SetContent(list.Get(slot) ?? new BattleReplayItemVO { index = slot });
        }

        int focus = list.editMode == BattleReplayEditMode.Save ? Math.Max(mItems.FindIndex(static row => !row.data.IsFilled), 0) : 0;
        StartRoutine(ScrollTo(focus));
        UpdateSelect(mItems.ElementAtOrDefault(focus));
        ShowCount();
    }

    public void ShowMode(BattleReplayEditMode mode)
    {
        mData.editMode = mode;
        foreach (var part in norObjs)
            part.Active = mode == BattleReplayEditMode.Normal;
        foreach (var part in saveObjs)
            part.Active = mode == BattleReplayEditMode.Save;
    }

    public void UpdateSelect(BattleReplayItem? row)
    {
        mSelect = row;
        btnReplay.isEnabled = btnRemove.isEnabled = row is { data.IsFilled: true };
        foreach (var item in mItems)
            item.sp_array?.SetActive(item == row);
    }

    /// <summary>A slot has been filled or emptied.</summary>
    public void UpdateItem(BattleReplayItemVO replay)
    {
        var row = mItems.ElementAtOrDefault(replay.index);
        row?.SetContent(replay);
        UpdateSelect(row);
        ShowCount();
    }

    /// <summary>The battle that was watched may have freed the leaders' pictures.</summary>
    public void UpdateOTA()
    {
        foreach (var row in mItems)
            row.UpdateOTA();
    }

    /// <summary>Shows the battle that has just got a slot, under the name that was typed there before, and closes.</summary>
    public void ShowSaved(BattleReplayItemVO replay)
    {
        var row = mItems.ElementAtOrDefault(replay.index);
        string? name = row?.Rename;
        UpdateItem(replay);
        if (name != null)
            row!.nameInput!.Text = name;
        CallLater(Close, AfterSave);
    }

    public void Close()
    {
        if (NewNames is { Count: > 0 } names)
            Replays.Rename(names, Replays.CloseList);
        else
            Replays.CloseList();
    }

    /// <summary>The window closes on the list.</summary>
    public void KeepNames()
    {
        if (NewNames is { Count: > 0 } names)
            Replays.Rename(names, static () => { });
    }

    private static void Ask(string question, Action agreed) =>
        ConfirmationExtension.GetConfirmationVO(question).SetOkClickHandler(agreed).ShowConfirmView();

    private void OnReplay()
    {
        if (mSelect is { data.IsFilled: true })
            Replays.Replay(mSelect.data.index);
    }

    private void OnRemove()
    {
        if (mSelect?.data is { IsFilled: true } slot)
            Ask("Playback.Confirm.Delete", () => Replays.Remove(slot.index));
    }

    private void OnSave()
    {
        if (mSelect?.data is not { } slot)
            return;

        if (slot.IsFilled)
            Ask("Playback.Confirm.Overwrite", () => Replays.Save(slot.index));
        else
            Replays.Save(slot.index);
    }

    private void ShowCount() => labelInfo.Text = FormattableString.Invariant($"{mData.replays.Count}/{mData.maxCount}");

    private IEnumerator ScrollTo(int focus)
    {
        dragPanel.ResetPosition();
        yield return Wait.EndOfFrame;

        if (focus > LastRowInSight)
            dragPanel.MoveRelative(new Vector2(0, Math.Max(Math.Min(focus * RowHeight, mItems.Count * RowHeight - dragPanel.ClipSize.Y), 0)));
    }
}
