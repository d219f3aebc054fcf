using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Facts of the machine, and the way out to its browser.</summary>
public sealed class Device
{
    public string Version { get; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";
    public string Processor { get; } = $"{RuntimeInformation.ProcessArchitecture} x {Environment.ProcessorCount}";
    public int MemoryInMegabytes { get; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
    public string Model { get; } = RuntimeInformation.OSDescription;

    /// <summary>
    /// The language that the player's system speaks, such as "ja" or "zh-TW". Empty where the environment is silent, until the program asks the system.
    /// </summary>
    public static string SystemLanguage { get; set; } = FindLanguage();

    public string Language { get; set; } = SystemLanguage;

    public bool IsReachable => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Shows a web page in the player's browser. Anything else than a web address is refused.</summary>
    public bool OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("https" or "http")) return false;
        try
        {
            using var browser = Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception fault) when (fault is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            Log.Warn("Device", "No browser opens the page.", fault);
            return false;
        }
    }

    // The program runs without a culture, so .NET knows none.
    static string FindLanguage()
    {
        foreach (string name in new[] { "LC_ALL", "LC_MESSAGES", "LANG" })
            if (Environment.GetEnvironmentVariable(name) is { Length: > 1 } set && set != "POSIX" && !set.StartsWith("C.", StringComparison.Ordinal))
                return set.Split('.', '@')[0].Replace('_', '-');
        return "";
    }
}
