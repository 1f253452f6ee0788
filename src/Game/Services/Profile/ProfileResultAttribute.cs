namespace Torvane;

/// <summary>
/// Marks a static method that hears what the profile service made of a message: <c>static
/// void Take(UpdateProfileMessage message, bool isDone, JsonElement result)</c>.
/// It comes once for each message, maybe in a later run of the game and long after the screen has closed.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class ProfileResultAttribute(UpdateProfileMessageId message) : MarkAttribute
{
    public UpdateProfileMessageId Message => message;
}
