namespace Game.Ui.Numbers;

/// <summary>A pad of digits on which the player types a number up to a largest one.</summary>
public sealed class NumberKeyboard : Component
{
    public Label labelContent = null!;

    /// <summary>The label's colour before anything is typed, and afterwards.</summary>
    public Color colorDefault = Color.White;

    public Color colorActive = Color.White;

    /// <summary>The buttons of the digits from 0 to 9.</summary>
    public ViewObject[] objNums = [];

    public ViewObject objDelete = null!;
    public ViewObject objConfirm = null!;

    public int maxNum = 999;

    /// <summary>Key of what an idle pad says; {0} stands for the largest number.</summary>
    public string defaultLocalizationKey = "";

    private int curNum;
    private bool isEdit;

    /// <summary>Something has been typed and not been confirmed yet.</summary>
    public bool IsTyping => isEdit;

    /// <summary>Takes the confirmed number.</summary>
    public event Action<int>? onConfirm;

    /// <summary>Sets the largest number and begins anew.</summary>
    public void SetContent(int max)
    {
        maxNum = max;
        SetNumber(0, false);
    }

    public void SetNumber(int num, bool active_)
    {
        if (num > maxNum)
            return;
        curNum = num;
        isEdit = active_;
        labelContent.Color = isEdit ? colorActive : colorDefault;
        Utils.SetLabel(labelContent, isEdit ? curNum : DataStr.getString(defaultLocalizationKey, maxNum));
    }

    /// <summary>Hands over what has been typed, if anything has.</summary>
    public void Confirm()
    {
        if (!isEdit || curNum <= 0)
            return;
        int confirmed = curNum;
        onConfirm?.Invoke(confirmed);
        SetNumber(0, false);
    }

    protected override void FirstShown()
    {
        for (int i = 0; i < objNums.Length; i++)
        {
            int digit = i;
            TouchEvents.Of(objNums[i]).Clicked += _ => Type(digit);
            Utils.SetLabel(objNums[i].GetInChildren<Label>(hiddenToo: true), digit);
        }

        TouchEvents.Of(objDelete).Clicked += _ => Delete();
        TouchEvents.Of(objConfirm).Clicked += _ => Confirm();
    }

    private void Type(int digit)
    {
        if (digit <= maxNum && (maxNum - digit) / 10 >= curNum)
            SetNumber(curNum * 10 + digit, true);
    }

    private void Delete()
    {
        if (isEdit)
            SetNumber(curNum / 10, curNum > 9);
    }
}
