using System.Globalization;

namespace Lumaren.Game;

/// <summary>The pictures of sicknesses and of what patients ask for.</summary>
public static class OrderPictures
{
    private static readonly string[] s_sicknesses =
        ["orders/checkup", "orders/bone", "orders/liver", "orders/heart", "orders/stomach", "orders/ear"];

    /// <summary>The sign of a sickness and of its doctors; 0 for one that nobody knows yet.</summary>
    public static Picture OfSickness(int sickness) => Pictures.Get(s_sicknesses[sickness]);

    /// <summary>The thing that the nurse brings, or the machine that the patient has to visit.</summary>
    public static Picture OfOrder(int order) =>
        Orders.VisitOf(order) > 0 && Orders.Find(order)!.Sign is { } sign ? order == OrderNumber.Ultrasound ? OfMachine(sign) : Pictures.Get(sign)
        : LocalPictures.Get("items/" + order.ToString(CultureInfo.InvariantCulture));

    /// <summary>Elsewhere, other machines stand where the first hospital has its ultrasound.</summary>
    private static Picture OfMachine(string usual) => Pictures.Find($"items{GameSetting.IDHospital}/2") ?? Pictures.Get(usual);
}
