namespace Lumaren.Game;

/// <summary>What the patients of a level ask for.</summary>
public sealed record TableCusOrder
{
    public int AllCus;
    public int Check;
    public List<int> TypeCus = [];
    public List<int> List_ID_Order = [];
    public List<int> NumOrder = [];
    public List<int> CusOrder = [];
}
