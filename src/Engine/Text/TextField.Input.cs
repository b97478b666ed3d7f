using System.Numerics;

namespace Engine.Text;

public partial class TextField
{
    private const double BlinkSeconds = 0.5;

    private double awakeSince;
    private bool isPressedWhileSelected;

    internal Box2 CaretBox => view == null || !Label.IsAlive() ? Box2.Empty : Bounds.Map(view.CaretBox, Label.Object.ToWorld);

    internal void Type(string typed)
    {
        if (IsReadOnly)
            return;
        edit.Insert(typed, IsMultiLine, MaxLength);
        TakeText();
    }

    internal void Press(EditKey key, bool shift, bool control)
    {
        // Steps by word would tell where a password has blanks.
        bool byWord = control && !IsPassword;
        switch (key)
        {
            case EditKey.Left:
                edit.Step(-1, byWord, shift);
                break;
            case EditKey.Right:
                edit.Step(1, byWord, shift);
                break;
            case EditKey.Up or EditKey.Down:
                edit.MoveTo(view?.OnNextLine(edit.Caret, key == EditKey.Up ? -1 : 1) ?? 0, shift);
                break;
            case EditKey.Home:
                edit.MoveTo(control ? 0 : view?.LineStart(edit.Caret) ?? 0, shift);
                break;
            case EditKey.End:
                edit.MoveTo(control ? text.Length : view?.LineEnd(edit.Caret) ?? text.Length, shift);
                break;
            case EditKey.SelectAll:
                edit.SelectAll();
                break;
            case EditKey.Copy:
                Copy();
                break;
            case EditKey.Cut when Copy() && !IsReadOnly:
                edit.Delete(-1, false);
                break;
            case EditKey.Paste:
                Type(Pasted(TextInput.Clipboard.Text ?? ""));
                break;
            case EditKey.Backspace or EditKey.Delete when !IsReadOnly:
                edit.Delete(key == EditKey.Backspace ? -1 : 1, byWord);
                break;
            case EditKey.Enter when IsMultiLine && !control:
                Type("\n");
                break;
            case EditKey.Enter:
                Submit();
                return;
            case EditKey.Escape:
                Deselect();
                return;
            case EditKey.Tab:
                MoveOn(shift ? -1 : 1);
                return;
        }

        TakeText();
    }

    /// <summary>What is covered, clipped away or switched off can't be reached by keys either.</summary>
    private static bool CanBeTouched(ViewObject thing) =>
        thing.Get<TouchBox>() is { IsRunning: true } box && Pointer.HitTest(box.ScreenBox.Center) == thing;

    /// <summary>Goes to the next or the previous field of the form, round and round.</summary>
    private void MoveOn(int step)
    {
        var form = World.Root.GetAll<TextField>()
            .FindAll(other => other == this || (other is { IsRunning: true, IsReadOnly: false } && CanBeTouched(other.Object)));
        var next = form[(form.IndexOf(this) + step + form.Count) % form.Count];
        if (next == this)
            return;
        next.Select();
        // The next key would replace a whole letter.
        if (!next.IsMultiLine)
            next.Press(EditKey.SelectAll, false, false);
    }

    /// <summary>Whoever copies a line often takes its end along, which would become a blank that nobody sees.</summary>
    private string Pasted(string copied) => IsMultiLine ? copied : copied.Trim('\r', '\n');

    private bool Copy()
    {
        if (IsPassword || edit.Caret == edit.Anchor)
            return false;
        TextInput.Clipboard.Text = edit.Selection;
        return true;
    }

    private void WakeCaret()
    {
        awakeSince = Clock.RealTime;
        ShowCaret();
    }

    private void ShowCaret()
    {
        bool isShown = (Clock.RealTime - awakeSince) % (BlinkSeconds * 2) < BlinkSeconds;
        view?.Show(edit.Caret, edit.Anchor, IsSelected, IsSelected && isShown && Selected == this);
    }

    private void OnSelect(bool isSelected)
    {
        if (isSelected)
            Begin();
        else
            End();
    }

    private void OnPress(bool isPressed)
    {
        if (!isPressed)
            return;
        isPressedWhileSelected = IsSelected;
        if (IsSelected)
            MoveToPointer(false);
    }

    private void OnDrag(Vector2 _)
    {
        if (isPressedWhileSelected && IsSelected)
            MoveToPointer(true);
    }

    // Opens when the pointer is let go: until then the press may still become the drag of a list.
    private void OnClick()
    {
        if (isPressedWhileSelected && IsSelected)
            return;
        Select();
        if (!BeginsAnew)
            MoveToPointer(false);
    }

    private void OnDoubleClick()
    {
        if (view == null)
            return;
        if (IsPassword)
            edit.SelectAll();
        else
            edit.SelectWord(view.IndexAt(Pointer.LastHitPoint));
        WakeCaret();
    }

    private void OnScroll(float notches)
    {
        if (IsMultiLine)
            view?.Scroll(notches);
    }

    private void MoveToPointer(bool selects)
    {
        if (view == null)
            return;
        edit.MoveTo(view.IndexAt(Pointer.LastHitPoint), selects);
        WakeCaret();
    }
}
