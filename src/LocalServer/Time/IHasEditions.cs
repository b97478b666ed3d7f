namespace LocalServer.Time;

/// <summary>
/// A player's section with state of editions whose calendar lines follow from its keys, so that no <see cref="EditionOfAttribute"/> can
/// name them.
/// </summary>
internal interface IHasEditions
{
    /// <summary>The machine's clock ran ahead and has been put right: forgets what belongs to editions that begin after this second.</summary>
    void ForgetLater(long second);
}
