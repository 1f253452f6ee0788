namespace Torvane;

/// <summary>
/// Marks a static method that grants the packs of a family: it takes the <see cref="Purchase"/>. Families without one get what
/// the <see cref="PackTable"/> says. All of it must happen at once, in the frame of the call: a program that ends in between has
/// granted all or nothing.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class GrantsAttribute(IapStatus family) : MarkAttribute
{
    public IapStatus Family => family;
}
