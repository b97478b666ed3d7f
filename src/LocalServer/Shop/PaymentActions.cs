using System.Globalization;

namespace LocalServer.Shop;

public static class PaymentActions
{
    [Action("PayService.payouts")]
    public static void GetPackages(Request request, JsonObject reply)
    {
        reply["result"] = new JsonObject
        {
            ["startTime"] = 0,
            ["endTime"] = 0,
            ["packages"] = Wire.List(GemPackage.All.Select(package => package.ToJson(
                request.World.TextOf($"shop.gems.{package.Id}", request.Language)))),
            ["packagesCoupon"] = new JsonArray(),
            ["externalTrkid"] = request.Player.Uid.ToString(CultureInfo.InvariantCulture),
        };
        reply["offers"] = new JsonArray();
    }
}
