namespace Game.Ui.Dialogs;

/// <summary>Why a page container refuses a call.</summary>
public static class ExceptionMessage
{
    public const string NOT_FOUND = "not found";
    public const string ALREADY_EXISTING = "already existing";
    public const string MUST_BE_GREATER_THAN_ZERO_AND_SMALLER_THAN_NUM_PAGES = "must be >= 0 and < NumPages";
    public const string MUST_BE_GREATER_THAN_ZERO_AND_SMALLER_OR_EQUAL_TO_NUM_PAGES = "must be >= 0 and <= NumPages";
}
