namespace Torvane.Tests;

public class LogTests
{
    /// <summary>As when the terminal was closed, or a full disk takes what the program says.</summary>
    sealed class Deaf : StringWriter
    {
        public override void WriteLine(string value) => throw new IOException("Nobody listens.");
    }

    [Fact]
    public void An_error_that_cannot_be_written_is_counted_and_harms_nobody()
    {
        var before = Console.Error;
        using var game = new TestGame().Expect("too late");
        Console.SetError(new Deaf());
        try
        {
            Log.Error("too late");
        }
        finally
        {
            Console.SetError(before);
        }
        Assert.Equal(1, Log.Errors);
    }
}
