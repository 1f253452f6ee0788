using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Torvane.Tests;

/// <summary>Kills a program that changes its store all the time. This assembly is that program when the variable below names a folder.</summary>
public class KilledStoreTests
{
    const string Variable = "TORVANE_KILLED_STORE";

    [Fact]
    public void AKilledProgramLosesNoFinishedWrite()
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
            var found = int.Parse(program.StandardOutput.ReadLine());
            Assert.InRange(found, finished, finished + 1);
            finished = found;
            // Somewhere in the writes that follow the third.
            using var killing = new Timer(_ => program.Kill());
            for (var writes = 1; program.StandardOutput.ReadLine() is { } line; writes++)
            {
                // The last line that came out whole is the last write that was certainly finished.
                if (line.EndsWith('.'))
                    finished = int.Parse(line[..^1]);
                if (writes == 3)
                    killing.Change(chance.Next(0, 20), Timeout.Infinite);
            }
            program.WaitForExit();
        }
        Assert.True(finished > 0);
        Assert.Empty(folder.GetFiles("*.damaged*"));
        folder.Delete(recursive: true);
    }

    [ModuleInitializer]
    internal static void BeKilled()
    {
        if (Environment.GetEnvironmentVariable(Variable) is not { Length: > 0 } folder)
            return;
        Files.Folder = folder;
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        Console.WriteLine(gold == WKEncryptedData.GetInt("twin") ? gold : -1);
        while (true)
        {
            DecodeData.Set(GAMESTATE.GOLD, ++gold);
            WKEncryptedData.SetInt("twin", gold);
            WKEncryptedData.SetString("filler", new('x', gold * 7919 % 50_000));
            Frame.Step();
            StoreFile.Finish();
            Console.WriteLine($"{gold}.");
        }
    }
}
