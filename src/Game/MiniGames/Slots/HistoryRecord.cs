using System.Collections;

namespace Game.MiniGames.Slots;

/// <summary>The latest results in a row. A new one pushes the others on and takes the cell of the oldest.</summary>
public sealed class HistoryRecord : Component
{
    private const float Speed = 5;

    public ViewObject trans_Record = null!;
    public List<SingleRecord> arr_AllRecordItem = [];

    private Vector3 recordMoveDis;
    private Vector3 mOriginalPos;
    private int edgeIndex;

    /// <param name="history">Newest first; 1 is a win.</param>
    public void ResetRecord(IReadOnlyList<int> history)
    {
        StopRoutines();
        edgeIndex = 0;
        trans_Record.LocalPosition = mOriginalPos;
        foreach ((int place, var cell) in arr_AllRecordItem.Index())
        {
            cell.LocalPosition = recordMoveDis * place;
            cell.SetSprite(place < history.Count ? SpriteOf(history[place] == 1) : "");
        }
    }

    public void UpdateRecord(bool win)
    {
        StopRoutines();
        StartRoutine(MoveOn(win));
    }

    protected override void Created()
    {
        recordMoveDis = arr_AllRecordItem[1].LocalPosition - arr_AllRecordItem[0].LocalPosition;
        mOriginalPos = trans_Record.LocalPosition;
    }

    private static string SpriteOf(bool win) => win ? "record_win" : "record_los";

    private IEnumerator MoveOn(bool win)
    {
        var travel = recordMoveDis * (edgeIndex + 1);
        var target = mOriginalPos + travel;
        while (Vector3.Distance(trans_Record.LocalPosition, target) > 1)
        {
            trans_Record.LocalPosition = Vector3.Lerp(trans_Record.LocalPosition, target, Math.Min(1, Speed * Clock.FrameTime));
            yield return null;
        }

        trans_Record.LocalPosition = target;
        var oldest = arr_AllRecordItem[^(edgeIndex++ % arr_AllRecordItem.Count + 1)];
        oldest.LocalPosition = -travel;
        oldest.SetSprite(SpriteOf(win));
        oldest.Pop();
    }
}
