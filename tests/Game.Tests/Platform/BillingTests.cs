namespace Game.Tests.Platform;

public sealed class BillingTests
{
    private const string Members = """
        "orderId":"O}1","purchaseTime":5,"purchaseToken":"K","obfuscatedProfileId":"T1","obfuscatedAccountId":"12@=>@gems_tier3"
        """;

    [Fact]
    public void ThePayloadIsAddedOnceAtTheEnd()
    {
        var paid = ZPayTransaction.transactionFromJson("S%=>%{" + Members + "}")!;

        Assert.Equal(
            ("S", "K", "T1", "12", "gems_tier3"),
            (paid.dataSignature, paid.transactionIdentifier, paid.externalTrkid, paid.payoutid, paid.productIdentifier));
        var data = Json.Read<Dictionary<string, string>>(paid.purchaseData!)!;
        Assert.Equal(("O}1", "T1@=>@12@=>@gems_tier3"), (data["orderId"], data["developerPayload"]));
    }

    [Theory]
    [InlineData("{" + Members + "}")]
    [InlineData("S%=>%{\"orderId\":\"O\"}")]
    [InlineData("S%=>%nonsense")]
    public void AnIncompleteRecordIsNoPurchase(string record) => Assert.Null(ZPayTransaction.transactionFromJson(record));

    [Theory]
    [InlineData("4990000", "€4,99", "4.99", "499")]
    [InlineData("1599000000000", "Rp1.599.000", "1599000", "159900000")]
    [InlineData(null, "$4.99", "$4.99", "0")]
    public void PricesArePlainDigits(string? micros, string text, string price, string cents)
    {
        ZPlat.setCurPlat(ZPlat.GooglePlay);
        var product = new ZPayProduct { priceMicros = micros, price = text };
        Assert.Equal((price, cents), (product.localPrice, product.localCents));
    }
}
