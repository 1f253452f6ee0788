/*
 * Starts this assembly again as a child process that raises a number in its store without pause,
 * and kills it at a random moment, several times over the same folder. The child prints a number
 * only after StoreFile.Finish, so the test knows which writes were finished. The next child first
 * prints what it finds, and that must not be less.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Torvane.Tests;

/// <summary>Kills a program that changes its store all the time. This assembly is that program when the variable below names a folder.</summary>
public class KilledStoreTests
{
    const string Variable = "TORVANE_KILLED_STORE";

    [Fact]
    public void A_killed_program_loses_no_finished_write()
    {
        var kills = int.Parse(Environment.GetEnvironmentVariable("TORVANE_KILLS") ?? "6");
        var folder = Directory.CreateTempSubdirectory("torvane");
        var chance = new Random(1);
        var finished = 0;
        for (var i = 0; i < kills; i++)
        {
            using var program = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(KilledStoreTests).Assembly.Location])
            {
                RedirectStandardOutput = true,
                Environment = { [Variable] = folder.FullName },
            });
            var told = program.StandardOutput;
            Assert.True(int.TryParse(told.ReadLine(), out var found), "The program has not begun.");
            // More may be there than was told, if the kill fell between the write and its line. A
            // -1, for values that do not match, fails even in the first round.
            Assert.True(found >= finished, $"{finished} was written, and {found} is there.");
            for (var writes = 0; writes < 3; writes++)
                finished = Number(told.ReadLine()) ?? throw new InvalidOperationException("The program ended by itself.");
            // It writes on meanwhile: this ends it anywhere in a write.
            Thread.Sleep(chance.Next(0, 20));
            program.Kill();
            // Lines printed before the kill still wait in the pipe. A last one without its full
            // stop is ignored.
            while (told.ReadLine() is { } line)
                finished = Number(line) ?? finished;
            program.WaitForExit();
        }
        Assert.Empty(folder.GetFiles("*.damaged*"));
        folder.Delete(recursive: true);
    }

    /// <summary>The write that a line tells of, if the line came out whole.</summary>
    static int? Number(string line) => line?.EndsWith('.') == true ? int.Parse(line[..^1]) : null;

    /// <summary>
    /// Runs as the assembly loads, before any test. In the child it does not return: the loop ends
    /// by the kill or by Exit.
    /// </summary>
    [ModuleInitializer]
    internal static void BeKilled()
    {
        if (Environment.GetEnvironmentVariable(Variable) is not { Length: > 0 } folder)
            return;
        Files.Folder = folder;
        Web.Server = _ => WebReply.Failed("a test has no network");
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        Console.WriteLine(gold == WKEncryptedData.GetInt("twin") ? gold : -1);
        while (Log.Errors == 0)
        {
            DecodeData.Set(GAMESTATE.GOLD, ++gold);
            WKEncryptedData.SetInt("twin", gold);
            // The length jumps from write to write, 7919 for 1 and 5433 for 7, so the store grows
            // and shrinks.
            WKEncryptedData.SetString("filler", new('x', gold * 7919 % 50_000));
            Frame.Step();
            StoreFile.Finish();
            if (Log.Errors == 0)
                Console.WriteLine($"{gold}.");
        }
        Environment.Exit(1);
    }
}
