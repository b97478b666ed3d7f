namespace LocalServer.Inventory.Equipment;

public static class EquipmentError
{
    public const int DoesNotFit = 13211;
    public const int TooMuchMaterial = 13212;
    public const int StillWorn = 13213;
    public const int SetIncomplete = 13214;
    public const int AllTorchesLit = 13215;
    public const int NoTorchLit = 13216;
}
