namespace Torvane;

/// <summary>
/// Marks what developers may do with a subject, wherever they are: <c>[Tests("Talents")] static (string, Action)[] Tests() => [("All +1", …)]</c>.
/// It is asked anew after each press, so that a name can tell how things stand. <see cref="WKDebugHotkey.Number"/> is what they have typed.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class TestsAttribute(string subject) : MarkAttribute
{
    public string Subject => subject;
}
