namespace Game.Social;

/// <summary>Finds where a text has to be cut, in few measurements.</summary>
public static class TextCut
{
    /// <summary>The length at which halving ends: the longest that fits, or one more.</summary>
    public static int Find(int length, Func<int, bool> fits)
    {
        (int low, int high) = (0, length);
        while (true)
        {
            int middle = (low + high) / 2;
            bool isShortEnough = fits(middle);
            if (isShortEnough ? middle >= high : low >= middle)
                return middle;
            (low, high) = isShortEnough ? (middle + 1, high) : (low, middle - 1);
        }
    }
}
